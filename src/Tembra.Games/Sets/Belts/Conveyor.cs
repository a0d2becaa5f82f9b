/*
 * Builds a conveyor belt whose carriers are moved by a timeline. The constructor makes the frame,
 * gears, tunnels, awning and seats, then one clip that feeds the distance travelled to Carry,
 * which places the seats from that number alone. Pausing the timeline or setting its time
 * therefore stops or moves the seats together. The rumble and the gears are switched separately,
 * through Belt and Gears, and the awning follows the opacity of Cover.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.Belts;

/// <summary>A belt between two tunnels, whose carriers go round and round for as long as its timeline plays.</summary>
public sealed class Conveyor
{
    public const int Carriers = 4;
    public const float RideTime = 50;

    /// <summary>By now the carriers are spread evenly between the tunnels.</summary>
    public const float StartTime = Lap / Carriers / 2 / Speed;

    /// <summary>
    /// Seats run from -5.7 to 5.7 and then jump back. Both ends lie beyond the tunnel mouths at
    /// 4.8, which hides the jump, so a lap must stay well above 9.6.
    /// </summary>
    private const float Lap = 11.4f;
    private const float TunnelMouth = 4.8f;
    private const float Speed = 0.7f;

    private const float AwningTop = 1.56f;

    private static readonly Vector2 Surface = new(0, 0.6f);
    private static readonly AnimationClip Rumble = new AnimationClip("rumble", 0.3f, ClipEnd.Loop).Move(
        "",
        (0, 0, 0),
        (0.15f, 0, 0.02f),
        (0.3f, 0, 0)
    );

    public Conveyor(Stage stage, float itemHeight)
    {
        Belt = stage.Prop(Frame, Surface, order: -6).Animated(Rumble);
        Belt.Require<Animator>().Enabled = false;
        Gears = Belt.Add(new ConveyorBeltGearHandler());
        for (var x = -4; x <= 4; x += 2)
            stage.Prop(WorkshopArt.Gear, Surface + new Vector2(x, -0.35f), order: -5).Add(new ConveyorBeltGear());
        stage.Prop(Tunnels, Surface, order: 30);
        Cover = new SceneObject("Cover", stage.Play).Add(new SpriteRenderer());
        stage
            .Prop(Awning.WithPivot(0.5f, 1), Surface + Vector2.UnitY * AwningTop, order: 29)
            .Add(new RollsUp { Cover = Cover });

        // An item rides SeatOnBelt above its seat, so the seat is lowered by as much: with an
        // itemHeight of 1 the seat is at -0.15 and the item at 1.6.
        var level = Surface.Y + itemHeight - ConveyorController.SeatOnBelt.Y;
        Seats =
        [
            .. Enumerable
                .Range(0, Carriers)
                .Select(_ => new SceneObject("Carrier", stage.Play) { Position = new Vector2(0, level) }),
        ];
        // Spreads the seats to -4.275, -1.425, 1.425 and 4.275; until the timeline first plays
        // they would otherwise all be at 0.
        Carry(StartTime * Speed);
        // Linear easing keeps the speed even. 50 seconds at 0.7 make 35 units, a little over three
        // laps.
        var ride = new AnimationClip("ride", RideTime, ClipEnd.Hold)
            .Eased(Ease.Linear)
            .Drive("", (_, distance) => Carry(distance), (0, 0), (RideTime, RideTime * Speed));
        Timeline = new SceneObject("Belt timeline", stage.Play).Add(new TimelinePlayer());
        Timeline.Add(new AnimationTrack(Timeline.Owner)).Add(0, ride);
    }

    public SceneObject Belt { get; }

    public ConveyorBeltGearHandler Gears { get; }

    /// <summary>The awning is let down as far as this is opaque.</summary>
    public SpriteRenderer Cover { get; }

    public SceneObject[] Seats { get; }

    public TimelinePlayer Timeline { get; }

    /// <summary>Whether something that it carries is out of the tunnels.</summary>
    public static bool Shows(SceneObject item) => Math.Abs(item.Position.X) < TunnelMouth;

    private static Sprite Frame => Drawn.Sprite("conveyor frame", s => s.Belt(0, 0, 940, 56, legs: 170, apart: 389));

    private static Sprite Tunnels =>
        Drawn.Sprite(
            "conveyor tunnels",
            s =>
            {
                s.Bold(Box(382, -170, 150, 222, 18).Paired, new Ink(Palette.Teal), 8);
                s.Bold(Box(370, -188, 174, 30, 10).Paired, new Ink(Palette.Orange), 6);
                s.Flat(Box(382, -150, 16, 150, 6).Paired, Ink.Dusk.Alpha(0.5f));
                s.Bold(Disc(460, -100, 26).Paired, new Ink(Palette.Gold), 4);
            }
        );

    private static Sprite Awning =>
        Drawn.Sprite(
            "conveyor cover",
            s =>
            {
                // Stripes begin 65 apart but are 66 wide, so neighbours overlap and leave no gap.
                for (var stripe = 0; stripe < 12; stripe++)
                    s.Flat(
                        Box(65 * stripe - 390, -156, 66, 158, 6),
                        new Ink(stripe % 2 == 0 ? Palette.Orange : Palette.Paper)
                    );
            }
        );

    private void Carry(float distance)
    {
        // The distance must not be negative, since % keeps its sign and would put a seat left of
        // -5.7.
        foreach (var (index, seat) in Seats.Index())
            seat.Position = seat.Position with { X = (distance + index * Lap / Carriers) % Lap - Lap / 2 };
    }

    private sealed class RollsUp : Component
    {
        public required SpriteRenderer Cover { get; init; }

        protected override void OnLateUpdate()
        {
            var length = Cover.Alpha;
            Owner.Picture().Enabled = length > 0;
            // Shrinks the awning towards its pivot at the top. The scale never falls below 0.01;
            // at zero length the picture is switched off instead.
            Owner.Scale = new Vector2(1, Math.Max(length, 0.01f));
        }
    }
}
