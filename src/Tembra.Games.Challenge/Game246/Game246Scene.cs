/*
 * A single taxi serves all rounds, starting from its rank in the last lane. When a round is
 * solved, it drives to below or beside the right billboard in a farther lane and shrinks, lets its
 * passenger out, then returns and grows back. Build makes the taxi first and then adds these steps
 * to each round, with Turn setting its direction and size for both drives. Each drive must
 * therefore leave the taxi as the next one expects it.
 */
namespace Tembra.Games.Challenge.Game246;

/// <summary>On the avenue, a taxi takes each passenger to the place that the child finds for them.</summary>
public sealed class Game246Scene() : ChallengeScene(246, Setting.Avenue, new TownPlaces(level: 2))
{
    private const double DriveTime = 1.2;
    private const float Windows = 1.5f;
    private const float HeadSize = 0.62f;
    private const float FarAway = 0.7f;
    private static readonly float Lane = Setting.Avenue.Place.Lanes[1].Center.Y;
    /// <summary>
    /// The last lane's lower edge plus a margin. Every drive starts and ends here.
    /// </summary>
    private static readonly Vector2 Rank = new(0, Setting.Avenue.Place.Lanes[^1].Min.Y + 0.45f);

    /// <summary>Who wants to go to the place of each round.</summary>
    private static readonly Actor[] Passengers = [Actor.Grandma, Actor.Teacher, Actor.Cook, Actor.Doctor, Actor.Farmer];

    public override Sprite Icon => Pictures.Taxi;

    protected override Line Story =>
        new("Help the taxi find its way around town!", "¡Ayuda al taxi a llegar a cada lugar!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game246_ChallengeConOverrideScript());
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Billboard,
                Layout = Layout.Ground(y: 0.9f, width: 11.6f),
            }
        );
        stage.Reunites(round => round.Answer, level: 0.9f, step: 2.3f, size: 2.2f);
        // It drives to and from the far lane, and its shadow with it.
        var taxi = stage.Prop(Props.Shadow(width: 260), Rank, order: 1);
        // The cab hangs on the shadow, which is what moves and turns. The breathing is put on the
        // cab alone, so it and Turn act on different objects.
        var cab = stage
            .Prop(Pictures.Taxi.Sprite.WithPivot(0.5f, 0.1f), Rank, size: 4, taxi, order: 2)
            .Animated(Motions.Breathe);
        stage.Prop(Actor.Man.Bust, Rank + new Vector2(0.05f, Windows), size: HeadSize, cab, order: 3);
        foreach (var round in stage.Rounds)
        {
            // Passengers is read by round index and has five entries, so a sixth round would fail
            // here. The stop keeps the billboard's X but takes the height of the lane.
            var (passenger, stop) = (
                stage.Prop(
                    Passengers[round.Index].Bust,
                    Rank + new Vector2(0.8f, Windows),
                    size: HeadSize,
                    stage.DuringOnly(round, cab),
                    order: 3
                ),
                round.Right.Home with
                {
                    Y = Lane,
                }
            );
            // A positive X scale leaves the taxi facing left, as drawn. A stop at X 2.9 is right
            // of the rank at 0, so way is -1 and the picture is mirrored; the drive back uses the
            // opposite sign.
            var way = stop.X > Rank.X ? -1 : 1;
            round
                .Solved.Before.Sound(Sounds.Engine)
                .Move(taxi, stop, DriveTime)
                .Signal(() => Turn(taxi, way, FarAway), "drive off");
            round
                .Solved.After.Sound(Sounds.Horn)
                .Effect(Fx.Hearts, passenger)
                .Hide(passenger)
                .Wait(0.5)
                .Move(taxi, Rank, DriveTime)
                .Signal(() => Turn(taxi, -way, size: 1), "drive back")
                .Wait(0.5);
        }
    }

    /// <summary>It is drawn facing left, turns on the spot, and only then becomes smaller or larger.</summary>
    private static void Turn(SceneObject taxi, int way, float size)
    {
        // The sign flips at once and the size is kept, because scaling gradually from 1 to -0.7
        // would squeeze the taxi through zero width. Driving right, X jumps from 1 to -1 and then
        // shrinks to -0.7; on the way back it jumps to 0.7 and grows to 1.
        taxi.Scale = taxi.Scale with { X = way * Math.Abs(taxi.Scale.X) };
        // Half the drive time, 0.6 seconds, so the change of size is over before the taxi arrives.
        taxi.ScaleTo(new Vector2(way * size, size), DriveTime / 2);
    }
}
