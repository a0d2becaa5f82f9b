using Tembra.Art.Backdrops.Scenery;

namespace Tembra.Games.Challenge.Game395;

/// <summary>Neighbours come to a cottage window by the park. The child brings each what they need, and a flower opens for every kindness.</summary>
public sealed class Game395Scene() : ChallengeScene(395, Setting.Park, new Helping(level: 2))
{
    private static readonly Vector2 Plot = new(0, -1.2f);
    private static readonly Vector2 Window = Plot + new Vector2(-0.7f, 2.05f);

    /// <summary>What the neighbours stand or lean on.</summary>
    private const float Sill = -0.17f;

    private static readonly Thing[] Flowers =
    [
        Pictures.Tulip,
        Pictures.Daisy,
        Pictures.Sunflower,
        Pictures.Rose,
        Pictures.Tulip,
    ];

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
        stage.ClearsForEnding = false;
        stage.Prop(Buildings.Cottage, Plot, order: -14);
        var neighbours = stage.Subjects(new() { IsBare = true, Area = Bounds.Around(Window, new Vector2(2)) });
        foreach (var neighbour in neighbours.SelectMany(shown => shown).Select(shown => shown.Owner))
            neighbour.Position = new(Window.X, Sill - neighbour.Picture().Sprite!.PaintedBounds.Min.Y);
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
