using Tembra.Games.Sets.Skies;

namespace Tembra.Games.Guided.Game579;

/// <summary>In the city, the weather keeps changing over a visitor from space, and the child finds what it needs.</summary>
public sealed class Game579Scene() : GuidedScene(579, Setting.City, new ReadyForWeather(level: 1))
{
    private static readonly Vector2 Feet = new(0, -3.3f);

    public override Sprite Icon => Pictures.Umbrella;

    protected override Line Story =>
        new("Our visitor from space has never seen weather!", "¡Nuestro visitante del espacio no conoce el clima!");

    protected override void Build(Stage stage)
    {
        stage.Subjects(
            new()
            {
                IsBare = true,
                Area = Bounds.Around(new Vector2(0, 3.25f), new Vector2(2.8f)),
                Motion = Motions.Bob,
            }
        );
        var game = stage.Controller(new Override_GP_Game_579_ChallengeController());
        stage.FramedOptions(
            game,
            FrameShapes.Signpost,
            new()
            {
                Count = 2,
                Size = new(3.4f),
                Layout = Layout.At(new(-3.4f, -3.5f), new(3.4f, -3.5f)) with { Anchor = 0 },
            }
        );
        stage.RevealsAndHints(game);

        var visitor = stage.Prop(Monsters.Of(Hue.Purple, hasHorns: false), Feet).Animated(Motions.Breathe);
        foreach (var round in stage.Rounds)
        {
            stage.CloudsOver(round, round.Lesson.Shown[0]);
            var (at, size, lean) = UseOf(round.Right.Choice.Value);
            // A house is behind whoever stands in its door.
            var order = round.Right.Choice.Value == Pictures.House ? -5 : 30;
            var used = stage.Prop(round.Right.Choice.Picture, Feet + at, size, round.Group, order).Hidden();
            used.Rotation = lean;
            round.FillsGap(() => used.Active = true);
            round.Correct.Before.Play(used, Motions.PopIn).Play(visitor, Motions.Squash).Sound(Sounds.Giggle);
        }
    }

    /// <summary>Where the visitor wears, holds or flies a thing, from its feet, with its size and how it leans.</summary>
    private static (Vector2 At, float Size, float Lean) UseOf(object thing) =>
        thing == Pictures.Sunglasses ? (new(0, 1.5f), 1.5f, 0)
        : thing == Pictures.Umbrella ? (new(0.75f, 2.7f), 2.7f, 20)
        : thing == Pictures.Kite ? (new(1.9f, 3), 1.8f, 0)
        : thing == Pictures.House ? (new(0, 2.2f), 5, 0)
        : (new(1.3f, 1.7f), 1.3f, 0);
}
