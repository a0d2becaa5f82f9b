/*
 * Builds a pond scene in which the letters lie on stones and the frog asks which one a word lacks.
 * Build starts the frog game with its controller, input and stones, then lays out two rows of
 * clouds, and last dresses the stones. The words at height 1.1 and the pictures at 2.5 share the
 * step 1.75, so that each word stays under its own picture.
 */
using Tembra.Games.Challenge.Sets.Frogs;

namespace Tembra.Games.Challenge.Game526;

/// <summary>At the pond, the child finds the stone with a word's missing letter.</summary>
public sealed class Game526Scene() : ChallengeScene(526, Setting.Pond, new MissingLetter(level: 4))
{
    public override Sprite Icon => Pictures.Frog;

    protected override Line Story => new("The frog is learning to read!", "¡La rana está aprendiendo a leer!");

    protected override int RoundCount => FrogButtonsController.LastChallenge;

    protected override void Build(Stage stage)
    {
        stage.FrogGame<Game_526_OverrideIM>(
            new Game_526_OverrideCC(),
            picture: null,
            new()
            {
                On = Holders.Stone,
                Size = new(2.5f),
                Layout = Layout.Ground(-3.45f, width: 9),
            },
            seat: new(4.5f, -1.1f)
        );
        // Each word is between its picture and the letter that it was missing.
        var words = stage.Each(round => round.Lesson.Passage![Language]);
        stage.Exhibits(
            words.Select(text => Holders.Cloud.With(Lettering.Of(text, among: words))),
            new Vector2(0, 1.1f),
            step: 1.75f
        );
        stage.Exhibits(
            stage.Each(round => Holders.Cloud.With(round.Lesson.Shown[0])),
            new Vector2(0, 2.5f),
            step: 1.75f
        );
        foreach (var stone in stage.Rounds[0].Options)
        {
            stone.Object.Parent!.Require<GroundShadow>().Enabled = false;
            // The ripples take the stone's x but a fixed height, a little above the layout's
            // ground of -3.45. FadesWith ties them to the stone's picture, so that they do not
            // stay behind on the water when it fades.
            stage
                .Prop(SeaArt.Ripples(98, 28), stone.Home with { Y = -3.25f }, order: -5)
                .Add(new FadesWith { Leader = stone.Object.Picture() });
        }
    }
}
