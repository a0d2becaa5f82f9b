using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game399;

/// <summary>
/// On the square, the child sorts old things by what they are made of, and a recycling truck takes each load away.
/// </summary>
public sealed class Game399Scene() : ChallengeScene(399, Setting.Avenue, new Materials(level: 1))
{
    private const double DriveTime = 1.4;

    private static readonly Vector2 Stop = new(0, -1.5f);
    private static readonly Vector2 Street = new(12, 0);

    /// <summary>At the back of the truck, which smokes as the things are put out.</summary>
    private static readonly Vector2 Exhaust = new(3.1f, -0.1f);

    /// <summary>By round, where its truck is for the farewell.</summary>
    private static readonly Vector2[] Parking =
    [
        new(-3.7f, -0.4f),
        new(0, -0.4f),
        new(3.7f, -0.4f),
        new(-1.9f, -2.85f),
        new(1.9f, -2.85f),
    ];

    /// <summary>The truck's far side, which shows that it is open at the top.</summary>
    private static readonly Sprite FarSide = Drawn.Sprite(
        "far side of the recycling truck",
        s => s.Bold(Forms.Box(-84, -212, 308, 60, 10), Paints.Leaves.Dark(0.3f), 6)
    );

    public override Sprite Icon => Cars.RecyclingTruck.WithPivot(0.5f, 0.5f);

    protected override Line Story => new("Here comes the recycling truck!", "¡Ahí viene el camión del reciclaje!");

    /// <summary>What may go with old glass, unlike a lamp or a bowl with a fish in it.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Right =
            [
                .. round.Right.Select(choice =>
                    choice.Value.Equals(Pictures.LightBulb) ? choice with { Picture = Glassware.Bottle }
                    : choice.Value.Equals(Pictures.Fishbowl) ? choice with { Picture = Glassware.Tumbler }
                    : choice
                ),
            ],
        };

    protected override void Build(Stage stage)
    {
        var smoke = Fx.Poof.At(Stop + Exhaust);
        (smoke.Area, smoke.Burst) = (new Vector2(0.3f), 6);
        var game = stage.Controller(
            new Game399ChallengeController
            {
                smokePuff = smoke,
                objectsPop = Sounds.Pop,
                tazlo = stage.Cast.Host.Owner,
            }
        );
        stage.Options(
            new()
            {
                Count = 5,
                IsBare = true,
                Size = new(1.3f),
                Layout = Layout.Ground(-3.6f),
            }
        );

        var truck = Truck(stage, Stop, stage.Play);
        var convoy = new SceneObject("Convoy", stage.Play).Hidden();
        foreach (var round in stage.Rounds)
        {
            var (load, leaving) = (stage.DuringOnly(round, truck), round.Solved.After);
            var parked = Truck(stage, Parking[round.Index], convoy);
            // They stick out of the open top.
            foreach (var (place, option) in round.Options.Where(option => option.IsRight).Index())
            {
                var seat = new Vector2(1.15f * place - 0.3f, 2.4f);
                stage.Toss(leaving, option, Stop + seat, size: 1.3f, load, order: -7);
                stage.Prop(
                    option.Choice.Picture,
                    parked.Position + seat + 0.45f * Vector2.UnitY,
                    size: 1.3f,
                    parked,
                    order: -7
                );
            }
            parked.Scale = new Vector2(0.57f);
            leaving
                .Signal(game.Load)
                .Wait(Tossing.Time)
                .Sound(Sounds.Horn)
                .Move(truck, Stop - Street, DriveTime)
                .Wait(DriveTime);
            // The next truck is there before anything is put out for it.
            if (round != stage.Rounds[^1])
                leaving
                    .Signal(() => (truck.Position, load.Opacity) = (Stop + Street, 0), "the next truck")
                    .Sound(Sounds.Engine)
                    .Move(truck, Stop, DriveTime)
                    .Wait(DriveTime);
        }
        // For the farewell all loads come by once more.
        stage
            .Ending.Before.Signal(() => convoy.Position = Street, "the convoy")
            .Show(convoy)
            .Sound(Sounds.Engine)
            .Move(convoy, Vector2.Zero, DriveTime);
    }

    private static SceneObject Truck(Stage stage, Vector2 at, SceneObject parent)
    {
        var truck = stage.Prop(Cars.RecyclingTruck, at, parent: parent, order: -6);
        stage.Prop(FarSide, at, parent: truck, order: -8);
        return truck;
    }
}
