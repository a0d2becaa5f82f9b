/*
 * Builds the props of the spaceship game and gathers them into one record per task, which the
 * scene completes with turns and timings and the controller then plays from. A task's id is its
 * index in Tasks, its sequanceId and, for the special ones, a constant of the controller, so the
 * three must agree. A record holds the object to handle and, where the task needs them, a target
 * and a second object to show or to fly to. The constructor adds everything to the stage at once,
 * and what belongs to later moments starts hidden.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game111.Game_111_ChallengeController;

namespace Tembra.Games.Challenge.Game111;

/// <summary>The spaceship's control panel, the table of loose parts before it, and a record for every task.</summary>
internal sealed class Cockpit
{
    /// <summary>
    /// The index is the task id, 0 to 5. The wrench has id 6, so a shape more or less here would
    /// shift every special task.
    /// </summary>
    public static readonly Shape[] Parts =
    [
        Shapes.Circle,
        Shapes.Square,
        Shapes.Star,
        Shapes.Triangle,
        Shapes.Heart,
        Shapes.Hexagon,
    ];

    private const float Size = 1.1f;
    private const float WrenchSize = 1;
    private const float TableTop = -2.95f;
    private const float LowRow = 0.2f;
    private const float DoorLevel = 2.35f;

    /// <summary>By part. What is left after each challenge is spread over the table.</summary>
    private static readonly int[] PlacesOnTable = [3, 1, 6, 4, 0, 5, 7, 2];

    private readonly Stage stage;
    /// <summary>
    /// Eight places for six parts, the wrench and the key. PlacesOnTable turns an id into a place:
    /// part 0 lies at place 3 and the wrench, id 6, at place 7. The key has id 8, beyond the list,
    /// so it takes the last entry, place 2.
    /// </summary>
    private readonly Vector2[] table = Layout
        .Row(TableTop + 0.55f, width: 10.1f, x: 0.2f)
        .Places(PlacesOnTable.Length, 0);

    public Cockpit(Stage stage)
    {
        this.stage = stage;
        stage.Prop(Panel, Vector2.Zero, order: -12);
        var bench = stage.Prop(
            stage.Furniture.Table(820, 80).WithPivot(0.5f, 0.93f),
            new Vector2(0.2f, TableTop),
            order: -8
        );
        stage.Ending.Before.Fade(bench, 0);
        // The order has to follow the controller's constants: after the six parts come Wrench 6,
        // Switch 7, DoorPart 8, CheckMark 9 and Door 10.
        Tasks = [.. Parts.Select(Part), WrenchTask(), SwitchTask(), KeyTask(), CheckMarkTask(), DoorTask()];
        var bolt = stage.Prop(Bolt, new Vector2(-0.03f, 1.5f), size: 1, order: -5);
        // Indexed by challenge number less one. The wrench has a job in the first four challenges,
        // hence four entries.
        WrenchTargets = [bolt, bolt, bolt, bolt];
        Screen = stage.Prop(View, Vector2.Zero, order: -11);
        // The view lies one layer above the panel and covers the doorway drawn on it, so hiding it
        // uncovers the doorway for the door tasks. The scene shows it again for lift-off.
        stage.Rounds[^1].Question.Before.Hide(Screen);
        // Reads the switch's position from Tasks, so it must come after them. The lit lever waits,
        // hidden, exactly where the dark one stands.
        Lights = [stage.Prop(Lever(isOn: true), Tasks[Switch].TrayObjs.Position, Size).Hidden()];
    }

    public SpaceShipGameOppData[] Tasks { get; }

    /// <summary>The bolt, once for each job of the wrench.</summary>
    public SceneObject[] WrenchTargets { get; }

    public SceneObject[] Lights { get; }

    /// <summary>The view, which gives way to a door in the last challenge.</summary>
    public SceneObject Screen { get; }

    private static Sprite Panel =>
        Drawn.Sprite(
            "cockpit panel",
            s =>
            {
                Ink steel = 0x6F7FB8;
                s.Bold(Box(280, 40, 60, 70, 8).Paired, steel.Dark(0.2f), 5);
                s.Bold(Box(-440, -304, 880, 364, 30), steel, 9);
                s.Flat(Box(-422, -280, 360, 322, 18) + Box(58, -82, 364, 124, 18), steel.Light(0.75f));
                // The doorway, and the rails on which its door slides.
                s.Line("M78-268H402M78-108H402", steel.Dark(0.4f), 9);
                // The frame's centre is at (320, -188), which at 80 pixels to the unit is the
                // closed door's place, (4, 2.35). Frame and door have to be moved together.
                s.Bold(Box(234, -274, 172, 172, 14), Paints.Stone, 4);
                s.Flat(Box(246, -262, 148, 148, 10), Ink.Dusk);
                s.Flat(Forms.Star(284, -226, 11) + Forms.Star(356, -196, 14) + Forms.Star(304, -146, 9), Paints.Lemon);
            }
        );

    private static Sprite View =>
        Drawn.Sprite(
            "view from the cockpit",
            s =>
            {
                var glass = Box(70, -274, 340, 172, 12);
                s.Flat(glass, Ink.Dusk);
                s.RingedPlanet(150, -204, 0.7f, Paints.Rose);
                s.Flat(Forms.Star(212, -246, 9) + Forms.Star(356, -226, 14) + Forms.Star(226, -166, 9), Paints.Lemon);
                s.Flat(glass & Oval(240, -82, 260, 52), Paints.Lilac);
            }
        );

    private static Sprite Bolt =>
        Composed.Drawn(
            "cockpit bolt",
            64,
            64,
            s =>
            {
                s.Bold(Polygon(-26, 0, -13, -23, 13, -23, 26, 0, 13, 23, -13, 23), Paints.Stone, 3);
                s.Line("M-11 0H11", Paints.Steel, 6);
            }
        );

    private static Sprite Hatch =>
        Composed.Drawn(
            "cockpit door",
            166,
            166,
            s =>
            {
                s.Bold(Box(-78, -78, 156, 156, 12), Paints.Tangerine, 7);
                s.Bold(Disc(10, -24, 32), 0xA9E0FA, 8);
                s.Line("M-4-32L10-46", Ink.White, 6);
                s.Bold(Box(-60, -16, 14, 60, 7), Paints.Linen, 3);
                s.Flat(Disc(-58, -58, 5).Paired + Disc(-58, 58, 5).Paired, Paints.Tangerine.Dark(0.3f));
            }
        );

    /// <summary>
    /// The state is part of the name, which keeps the two drawings apart.
    /// </summary>
    private static Sprite Lever(bool isOn) =>
        Composed.Drawn(
            $"cockpit switch {isOn}",
            104,
            104,
            s =>
            {
                s.Bold(Box(-34, -46, 68, 92, 14), Paints.Steel, 4);
                s.Flat(Box(-8, -30, 16, 60, 8), Ink.Dusk);
                s.Bold(Disc(0, isOn ? -22 : 22, 20), isOn ? Paints.Mint : Paints.Cherry, 3);
            }
        );

    /// <summary>
    /// The controller looks up the task by sequanceId, so the id passed here must be the record's
    /// index in Tasks.
    /// </summary>
    private SceneObject Thing(
        int id,
        Sprite picture,
        Vector2 at,
        bool isDragged,
        SceneObject? parent = null,
        float size = Size
    ) =>
        stage
            .Prop(picture, at, size, parent)
            .AsOption(new Game_111_InteractionManager { sequanceId = id, dragableObj = isDragged });

    /// <summary>
    /// Slots form two rows of three: id 4 is in column 1 of the lower row, at (1.45 - 4.47, 0.45) =
    /// (-3.02, 0.45).
    /// </summary>
    private SpaceShipGameOppData Part(Shape shape, int id) =>
        Fitting(
            id,
            shape.In(Hue.At(id)),
            table[PlacesOnTable[id]],
            new Vector2(1.45f * (id % 3) - 4.47f, id < 3 ? 2.55f : 0.45f)
        );

    private SpaceShipGameOppData KeyTask() =>
        Fitting(DoorPart, Pictures.Key, table[PlacesOnTable[^1]], new Vector2(3, LowRow));

    /// <summary>
    /// The drop zone and a hidden copy of the picture share the slot. A fitted part is switched off
    /// and its copy shown instead. The key itself stays in the slot, and its copy only marks where
    /// it flies when the task does itself.
    /// </summary>
    private SpaceShipGameOppData Fitting(int id, Sprite picture, Vector2 onTable, Vector2 slot)
    {
        var part = Thing(id, picture, onTable, isDragged: true);
        part.Tag = FocusTags.ExtraOptionsDD;
        return new()
        {
            TrayObjs = part,
            taragetObject = stage.DropZone(slot, picture.Silhouette(), Size),
            ObjToOnOff = stage.Prop(picture, slot, Size).Hidden(),
        };
    }

    private SpaceShipGameOppData WrenchTask()
    {
        // The outer object is unseen and is what the controller flies and turns. The visible
        // wrench is its child and sways by itself, so the two motions do not disturb each other.
        var wrench = Thing(Wrench, Pictures.Wrench, table[PlacesOnTable[Wrench]], isDragged: false).Unseen();
        wrench.Require<TransformAnimation>().speed = 10;
        stage.Prop(Pictures.Wrench, wrench.Position, WrenchSize, wrench).Animated(Motions.Sway);
        return new() { TrayObjs = wrench };
    }

    private SpaceShipGameOppData SwitchTask() =>
        new() { TrayObjs = Thing(Switch, Lever(isOn: false), new Vector2(1.5f, LowRow), isDragged: false) };

    /// <summary>The check mark is dark until the last challenge.</summary>
    private SpaceShipGameOppData CheckMarkTask()
    {
        var place = new Vector2(4.5f, LowRow);
        // This dark button stays in place throughout. The live one belongs to the last round's
        // group and covers it there, and the pressed one waits hidden until the task is done.
        stage.Prop(Controls.GreenButtonOff, place, Size, order: -5);
        return new()
        {
            TrayObjs = Thing(CheckMark, Controls.GreenButton, place, isDragged: false, stage.Rounds[^1].Group),
            ObjToOnOff = stage.Prop(Controls.GreenButtonPressed, place, Size).Hidden(),
        };
    }

    private SpaceShipGameOppData DoorTask()
    {
        var door = Thing(Door, Hatch, new Vector2(1.2f, DoorLevel), isDragged: true, size: 2.05f).Hidden();
        door.Require<TransformAnimation>().speed = 4;
        // Both ends of the slide are empty objects that serve as positions. The door starts
        // further left, at 1.2, and the controller brings it to the open place when its challenge
        // begins.
        return new()
        {
            TrayObjs = door,
            ObjToOnOff = new SceneObject("Door open") { Position = new Vector2(1.95f, DoorLevel) },
            taragetObject = new SceneObject("Door closed") { Position = new Vector2(4, DoorLevel) },
        };
    }
}
