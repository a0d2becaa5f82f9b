using Tembra.Art.Sketching;
using Tembra.Games.Sets.Skies;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game579;

/// <summary>In the city, the weather keeps changing over a visitor from space, and the child finds what it needs.</summary>
public sealed class Game579Scene() : GuidedScene(579, Setting.City, new ReadyForWeather(level: 1))
{
    private static readonly Vector2 Feet = new(0, -3.3f);
    private static readonly Sprite Visitor = Monsters.Of(Hue.Purple, hasHorns: false);

    /// <summary>One on each of the visitor's hands.</summary>
    private static readonly Sprite WornGloves = Composed.Painted(
        "gloves on two hands",
        360,
        140,
        canvas =>
        {
            var s = new Sketch(canvas);
            foreach (var side in (int[])[-1, 1])
                using (s.Within(Box(side * 85 - (side < 0 ? 100 : 0), -70, 100, 140)))
                    canvas.DrawFitted(Pictures.Gloves, Composed.Around(side * 85, side * -18, 150, 150));
        }
    );

    /// <summary>The visitor looks out of its wide door.</summary>
    private static readonly Sprite HouseWithVisitor = Composed.Painted(
        "visitor in a house",
        400,
        400,
        canvas =>
        {
            var s = new Sketch(canvas);
            canvas.DrawFitted(Pictures.House, Composed.Around(0, 0, 400, 400));
            var door = Arch(0, 136, 250, 196);
            s.Solid(door, new Ink(Palette.Gold).Light(0.5f), 7);
            using (s.Within(door))
                canvas.DrawFitted(Visitor, Composed.Around(0, 50, 230, 190));
        }
    );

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

        var visitor = stage.Prop(Visitor, Feet).Animated(Motions.Breathe);
        foreach (var round in stage.Rounds)
        {
            stage.CloudsOver(round, round.Lesson.Shown[0]);
            var thing = round.Right.Choice.Value;
            var (picture, at, size, lean) = UseOf(thing);
            var used = stage
                .Prop(picture ?? round.Right.Choice.Picture, Feet + at, size, round.Group, order: 30)
                .Hidden();
            used.Rotation = lean;
            round.Prepare(() => visitor.Active = true);
            round.FillsGap(() => (used.Active, visitor.Active) = (true, thing != Pictures.House));
            round.Correct.Before.Play(used, Motions.PopIn).Play(visitor, Motions.Squash).Sound(Sounds.Giggle);
        }
    }

    /// <summary>Where the visitor wears, holds or flies a thing, from its feet, with its size and how it leans.</summary>
    private static (Sprite? Picture, Vector2 At, float Size, float Lean) UseOf(object thing) =>
        thing == Pictures.Sunglasses ? (null, new(0, 1.5f), 1.5f, 0)
        : thing == Pictures.Umbrella ? (null, new(0.75f, 2.7f), 2.7f, 20)
        : thing == Pictures.Kite ? (null, new(1.9f, 3), 1.8f, 0)
        : thing == Pictures.House ? (HouseWithVisitor, new(0, 2.15f), 4.8f, 0)
        : (WornGloves, new(0, 1.95f), 4.5f, 0);
}
