/*
 * Puts together the scene objects of the railway and wires them to the components that run them.
 * The line has two stretches, one around 0 and one around TrainGameManager.SecondStretch, and the
 * second crossing mirrors the first through its heading. BuildTrain returns empty places behind
 * the engine, while the wagon methods make templates in a hidden yard, which TrainGameManager
 * clones into such places. Positions here must agree with the pixel sizes in TrainArt, where 80
 * pixels make one unit.
 */
using Tembra.Games.Sets.Travelling;

namespace Tembra.Games.Named.Train;

/// <summary>Builds the line, its two crossings, the train and the wagons that it can be given.</summary>
internal sealed class Railway(Stage stage)
{
    private const float RailLevel = -3.3f;
    private const float EngineLength = 3;
    private const float WagonLength = 2.1f;

    // From the middle of a stretch, towards its crossing.
    private const float NoseStop = 5.8f;
    /// <summary>
    /// The post stands 7.4 - 5.8 = 1.6 units beyond the point where the nose is meant to halt.
    /// </summary>
    private const float PostDistance = 7.4f;

    /// <summary>The train feels for stop marks under the rails, where there is nothing else to meet.</summary>
    private static readonly Vector2 UnderTheRails = new(0, -1.2f);
    private static readonly Bounds WagonArea = new(new(-0.9f, 0), new(0.9f, 3));

    /// <summary>
    /// Templates hang under this hidden parent, so they stay out of sight without being switched
    /// off one by one.
    /// </summary>
    private readonly SceneObject yard = new SceneObject("Wagon yard").Hidden();

    public SceneObject[] BuildTrain(int wagons)
    {
        // The track reaches 9 units beyond the middle of each stretch, from -22.5 - 9 = -31.5 to
        // 9.
        Wayside.LayOut(stage, TrainGameManager.SecondStretch - 9, 9, TrainArt.Track, RailLevel, TrainArt.Sights);
        var train = new SceneObject("Train", stage.Play) { Position = new Vector2(-11, RailLevel) };
        stage.Prop(TrainArt.Engine, train.Position, parent: train, order: 10);
        foreach (var (x, size) in ((float, float)[])[(-2.3f, 1.15f), (-1.35f, 0.65f), (-0.68f, 0.65f)])
            Turning(stage.Wheel(train, x, size));
        // The box sits half a unit behind the nose and 1.2 below the rails, at the height of the
        // stop marks. TrainController requires a collider on this object and switches it with the
        // running of the train.
        train.Add(new BoxCollider { Offset = UnderTheRails - new Vector2(0.5f, 0), TakesPointer = false });
        // TrainController finds this handler by its type and drives the wheels through it.
        train.Add(new ConveyorBeltGearHandler());
        train.Add(
            new TrainController
            {
                speed = 4,
                correctionFactor = 3,
                trainAudioSource = train.Add(new AudioSource { Clip = Sounds.Chug, Loop = true }),
                smokeObject = Vehicles.Smoke("P_CarSmoke", train, new Vector2(-0.7f, 2.8f), direction: 100, size: 0.8f),
            }
        );
        // Each place is the middle of its wagon, counted back from the nose: the first at -3 - 0.5
        // * 2.1 = -4.05, the second at -6.15. As children of the train they are mirrored with it,
        // so the first stays next to the engine.
        return
        [
            .. Enumerable
                .Range(0, wagons)
                .Select(place => new SceneObject($"Place {place + 1}", train)
                {
                    LocalPosition = new Vector2(-EngineLength - (place + 0.5f) * WagonLength, 0),
                }),
        ];
    }

    public Crossings BuildCrossings()
    {
        var (right, left) = (Crossing(0, heading: 1), Crossing(TrainGameManager.SecondStretch, heading: -1));
        return stage.Play.Add(
            new Crossings
            {
                rightGuardDown = right.Down,
                rightGuardUp = right.Up,
                redSignal = right.Lit,
                blackSignal = right.Dark,
                rightCollider = right.Mark,
                leftGuardDown = left.Down,
                leftGuardUp = left.Up,
                redSignal2 = left.Lit,
                blacksignal2 = left.Dark,
                leftCollider = left.Mark,
            }
        );
    }

    public SceneObject AvatarWagon()
    {
        var wagon = Wagon("P_AvatarT", colour: 1, inside => Seat(stage.Cast.AvatarFront, inside));
        // TrainGameManager takes the figure that waves and celebrates from this field.
        wagon.avatarFront = stage.Cast.AvatarFront;
        return wagon.Owner;
    }

    public SceneObject HostWagon()
    {
        var wagon = Wagon("P_SoviT", colour: 4, inside => Seat(stage.Cast.Host.Owner, inside));
        wagon.mouthSprites = stage.Cast.Host.Mouth;
        return wagon.Owner;
    }

    public SceneObject Carrying(Thing load, int colour) =>
        Wagon(
            $"{load} wagon",
            colour,
            inside => stage.Prop(load, new Vector2(0, 2.05f), size: 1.75f, inside).Animated(Motions.Breathe)
        ).Owner;

    private static void Seat(SceneObject figure, SceneObject wagon) =>
        figure.Board(wagon, new Vector2(0, 0.85f), 0.82f);

    private static void Turning(SceneObject wheel) => wheel.Add(new ConveyorBeltGear { gearSpeed = 400 });

    private TrainInteraction Wagon(string name, int colour, Action<SceneObject> fill)
    {
        var wagon = new SceneObject(name, yard);
        stage.Prop(TrainArt.Wagon(colour), default, parent: wagon, order: 10);
        Turning(stage.Wheel(wagon, -0.52f, 0.65f));
        Turning(stage.Wheel(wagon, 0.52f, 0.65f));

        // Whoever rides in it is not tinted with it, since that would stain faces.
        SpriteRenderer[] pictures = [.. wagon.GetAllInChildren<SpriteRenderer>(includeInactive: true)];
        fill(wagon);

        var outline = stage.Prop(TrainArt.Outline, default, parent: wagon, order: 9);
        // Sound and hand share one hidden parent, so showing the pointer also plays the ding.
        var pointer = new SceneObject("Pointer", wagon).Hidden();
        pointer.Sounding(Sounds.Ding).PlayOnEnable = true;
        var hand = stage.Prop(Controls.PointingHand, new Vector2(0, 3.1f), parent: pointer, order: 20);
        // Flipped to point down at the wagon, whose tap area ends at 3, just below the hand at
        // 3.1.
        hand.Animated(Motions.Bounce).Picture().FlipY = true;
        // The area is 1.8 wide and wagons stand 2.1 apart, so 0.3 is left between neighbours and a
        // tap meets one wagon only.
        wagon.Add(BoxCollider.Over(WagonArea));
        return wagon.Add(
            new TrainInteraction
            {
                glowObject = stage.Prop(TrainArt.Glow, default, parent: wagon, order: -2).Hidden(),
                tutHand = pointer,
                lineObjects = [outline],
                colorSprites = pictures,
            }
        );
    }

    private CrossingParts Crossing(float stretch, int heading)
    {
        var foot = new Vector2(stretch + heading * PostDistance, RailLevel - 0.55f);
        // These heights match the post's drawing: 70 / 80 is about 0.88 for the hinge, and 200 /
        // 80 is 2.5 for the lamp.
        var (hinge, lamp) = (foot + new Vector2(0, 0.88f), foot + new Vector2(0, 2.5f));
        stage.Prop(TrainArt.Post, foot, order: 30);
        var (down, up) = (
            stage.Prop(TrainArt.Barrier, hinge, order: 31),
            stage.Prop(TrainArt.Barrier, hinge, order: 31)
        );
        // The arm is drawn to the left of its hinge. A heading of -1 mirrors it, so at both
        // crossings it reaches back towards the middle of the stretch.
        down.Scale = up.Scale = new Vector2(heading, 1);
        // The raised picture starts hidden, so the crossing begins lowered. Its angle takes its
        // sign from the heading, as the mirrored arm has to turn the other way to rise.
        up.Hidden().Rotation = -72 * heading;

        var mark = new SceneObject("Stop mark", stage.Play);
        // Half a unit beyond the nose stop, to match the train's box half a unit behind its nose:
        // at the first stretch the mark is at 6.3, and with the nose at 5.8 the box is centred on
        // 5.3.
        mark.Position = new Vector2(stretch + heading * (NoseStop + 0.5f), RailLevel) + UnderTheRails;
        mark.Add(new BoxCollider { TakesPointer = false });
        return new(
            down,
            up,
            stage.Prop(TrainArt.LitLamp, lamp, order: 31).Picture(),
            stage.Prop(TrainArt.DarkLamp, lamp, order: 31).Picture(),
            mark
        );
    }

    private sealed record CrossingParts(
        SceneObject Down,
        SceneObject Up,
        SpriteRenderer Lit,
        SpriteRenderer Dark,
        SceneObject Mark
    );
}
