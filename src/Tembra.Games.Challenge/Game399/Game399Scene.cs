using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Mechanics.Flight;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game399;

/// <summary>On the square, the child sorts old things by what they are made of, and a recycling truck takes each load away.</summary>
public sealed class Game399Scene() : ChallengeScene(399, Setting.City, new Materials(level: 1))
{
    private const double DriveTime = 1.4;

    private static readonly Vector2 Stop = new(0, -1.05f);
    private static readonly Vector2 Street = new(12, 0);

    /// <summary>Facing left, with its pivot on the road between its wheels.</summary>
    private static readonly Sprite Truck = Drawn.Sprite(
        "recycling truck",
        s =>
        {
            s.Shadow(0, 0, 230);
            s.Bold(Box(-90, -190, 320, 150, 14), Paints.Leaves, 8);
            s.Bold(Curve("M-230-40V-110L-196-176H-100V-40Z").Rounded(6), Paints.Lemon, 7);
            s.Flat(Polygon(-212, -112, -186, -162, -124, -162, -124, -112).Rounded(2), 0xD6F3FF);
            s.Bold(Box(-240, -56, 476, 22, 8), Paints.Steel, 3);
            s.Bold(Disc(150, -34, 34).Paired, Ink.Dusk.Light(0.15f), 4);
            s.Flat(Disc(150, -34, 14).Paired, Paints.Linen);
            for (var arrow = 0; arrow < 3; arrow++)
                s.Put(
                    one => one.Flat(Polygon(-34, 20, 12, 20, 12, 10, 36, 27, 12, 44, 12, 34, -34, 34), Ink.White),
                    70,
                    -122,
                    degrees: 120 * arrow
                );
        }
    );

    public override Sprite Icon => Truck.WithPivot(0.5f, 0.5f);

    protected override Line Story => new("Here comes the recycling truck!", "¡Ahí viene el camión del reciclaje!");

    protected override void Build(Stage stage)
    {
        var smoke = Fx.Poof.At(new Vector2(0, -2.8f));
        (smoke.Area, smoke.Burst) = (new Vector2(9, 0.6f), 40);
        stage.Controller(
            new Game399ChallengeController
            {
                smokePuff = smoke,
                objectsPop = Sounds.Pop,
                tazlo = stage.Cast.Host.Owner,
            }
        );
        stage.Rules.shouldSkipAfter3WrongAns = true;
        stage.Options(
            new()
            {
                Count = 5,
                IsBare = true,
                Size = new(1.7f),
                Layout = Layout.Ground(-3.6f),
            }
        );

        var truck = stage.Prop(Truck, Stop, order: -6);
        foreach (var round in stage.Rounds)
        {
            var load = stage.DuringOnly(round, truck);
            foreach (var (place, option) in round.Options.Where(option => option.IsRight).Index())
                stage.Toss(
                    round.Correct.Before,
                    option,
                    Stop + new Vector2(1.15f * place - 0.3f, 2.7f),
                    size: 1.3f,
                    load,
                    order: -7
                );
            Steps
                .Together([round.Correct.After, round.Skip.After])
                .Sound(Sounds.Horn)
                .Move(truck, Stop - Street, DriveTime)
                .Wait(DriveTime);
            if (round.Number > 1)
                round
                    .Question.Before.Signal(() => truck.Position = Stop + Street, "the next truck")
                    .Sound(Sounds.Engine)
                    .Move(truck, Stop, DriveTime);
        }
    }
}
