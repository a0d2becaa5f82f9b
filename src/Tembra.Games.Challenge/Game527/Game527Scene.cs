/*
 * Sets up a pond game where a speech bubble holds the word and the answers bob in a row of bubbles
 * below. Build hands the controller, the input type and the layout to FrogGame in one call, then
 * lines up the words on clouds. The number of rounds is read from the frog controller's
 * LastChallenge, so that the two agree.
 */
using Tembra.Games.Challenge.Sets.Frogs;
using Tembra.Games.Sets.Readings;

namespace Tembra.Games.Challenge.Game527;

/// <summary>By the pond, the child reads the frog's word and taps the bubble with its picture.</summary>
public sealed class Game527Scene() : ChallengeScene(527, Setting.Pond, new ReadTheWord(level: 1))
{
    public override Sprite Icon => Pictures.Frog;

    protected override Line Story => new("This frog croaks in words!", "¡Esta rana croa con palabras!");

    protected override int RoundCount => FrogButtonsController.LastChallenge;

    protected override void Build(Stage stage)
    {
        stage.FrogGame<Game_527_OverrideIM>(
            new Game_527_OverrideCC(),
            Holders.SpeechBubble,
            new()
            {
                OnHue = FrameShapes.Bubble,
                Layout = Layout.Row(y: -2.4f),
                Motion = Motions.Bob,
            },
            seat: new(-1.9f, -1.1f)
        );
        stage.ExhibitsWords(Holders.Cloud, new Vector2(0, 1.4f), step: 1.75f);
    }
}
