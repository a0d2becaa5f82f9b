using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Mechanics.Flight;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game395;

/// <summary>Neighbours come to a cottage window by the park. The child brings each what they need, and a flower opens for every kindness.</summary>
public sealed class Game395Scene() : ChallengeScene(395, Setting.Park, new Helping(level: 2))
{
    private static readonly Vector2 Plot = new(0, -0.9f);
    private static readonly Vector2 Window = Plot + new Vector2(-0.7f, 2.05f);

    private static readonly Thing[] Flowers =
    [
        Pictures.Tulip,
        Pictures.Daisy,
        Pictures.Sunflower,
        Pictures.Rose,
        Pictures.Tulip,
    ];

    private static readonly Sprite Cottage = Drawn.Sprite(
        "neighbours' cottage",
        s =>
        {
            s.Shadow(0, 0, 260);
            s.Bold(Box(120, -410, 44, 90, 4), Paints.Cherry.Dark(0.2f), 4);
            s.Bold(Box(-220, -290, 440, 290, 6), 0xFFE3B3, 10);
            s.Bold(Polygon(-256, -284, -170, -384, 170, -384, 256, -284).Rounded(6), Paints.Cherry, 10);
            s.Bold(Arch(140, 0, 96, 200), Paints.Cobalt, 6);
            s.Flat(Disc(110, -92, 7), Paints.Lemon);
            s.Bold(Box(-166, -260, 220, 190, 14), Ink.White, 0);
            s.Fade(Box(-154, -248, 196, 170, 8), 0xFFF8D6, 0xFFEFA8);
            s.Bold(Box(-180, -80, 248, 18, 6), Paints.Timber, 3);
        }
    );

    protected override Line Story => new("Our neighbors could use some help!", "¡Nuestros vecinos necesitan ayuda!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Game_395_ChallengeController
            {
                optionScaleSpeed = 0.4f,
                particleSparkal = Fx.Twinkle.CreateHidden().Owner,
                skipAudio = Sounds.Whoosh,
            }
        );
        stage.Rules.shouldSkipAfter3WrongAns = true;
        stage.ClearsForEnding = false;
        stage.Prop(Cottage, Plot, order: -14);
        var neighbours = stage.Subjects(new() { IsBare = true, Area = Bounds.Around(Window, new Vector2(2)) });
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Present,
                Size = new(2.2f, 2.4f),
                Layout = Layout.Ground(-3.85f),
            }
        );

        stage.Every(round => round.Prompt.Before).Signal(game.SetVariablesForPrompt);
        foreach (var round in stage.Rounds)
        {
            stage.Toss(round.Correct.Before, round.Right, Window + new Vector2(1, -0.55f), size: 1.2f, round.Group);
            round
                .Correct.Before.Wait(Tossing.Time)
                .Play(neighbours[round.Index][0].Owner, Motions.Wobble)
                .Effect(Fx.Hearts, Window);
        }
        stage.Earns(
            round =>
                stage.Standing(
                    Flowers[round.Index],
                    Plot + new Vector2(0.62f * round.Index - 2.1f, -0.15f),
                    size: 0.8f,
                    order: -8
                ),
            Sounds.Giggle
        );
        stage.Ending.After.Signal(game.EndGameAvatarCelebration).Wait(1);
    }
}
