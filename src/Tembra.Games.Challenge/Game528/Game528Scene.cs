/*
 * Plays a first-letter game with the answers on a row of lily pads and the picture on a cloud.
 * Suits turns down a Spanish round that shows the lemon, and lets every round pass in another
 * language. Build starts the frog game with leaps switched on, then lines up one picture for each
 * round.
 */
using Tembra.Games.Challenge.Sets.Frogs;

namespace Tembra.Games.Challenge.Game528;

/// <summary>On the pond, the child taps the lily pad with a word's first letter.</summary>
public sealed class Game528Scene() : ChallengeScene(528, Setting.Pond, new FirstLetter(level: 3))
{
    public override Sprite Icon => Pictures.Frog;

    protected override Line Story =>
        new("The frog wants to hop on letters!", "¡La rana quiere saltar sobre las letras!");

    protected override int RoundCount => FrogButtonsController.LastChallenge;

    /// <summary>What is called limón in Mexico is small and green.</summary>
    protected override bool Suits(Round round, int challenge) =>
        Language != Language.Spanish || !round.Shown.Contains(Pictures.Lemon.Sprite);

    protected override void Build(Stage stage)
    {
        stage.FrogGame<Game_528_OverrideIM>(
            new Game_528_OverrideCC(),
            Holders.Cloud,
            new()
            {
                On = Holders.LilyPad,
                Size = new(2.6f),
                Layout = Layout.Row(y: -2.6f, width: 9),
            },
            seat: new(3.6f, -1.1f),
            leaps: true
        );
        // Only the first picture of a lesson is used, so each lesson must show at least one; an
        // empty list would fail on the index.
        stage.Exhibits(
            stage.Each(round => Holders.Cloud.With(round.Lesson.Shown[0])),
            new Vector2(0, 1.6f),
            step: 1.8f
        );
    }
}
