/*
 * Holds the bed, the can and the plant, and writes their movements into steps that the scene
 * passes in. The constructor places the props; Sow, Sprout and Bloom then each replace one stage
 * of the plant with the next, through Grow. These methods run while the script is written, and the
 * movements happen when the section is played. The seed, the sprout and the can are shared by the
 * three possible growths, while each Bloom plants a flower of its own.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game505;

/// <summary>A bed of soil and the can that waters it. Both stay on the stage through the ending.</summary>
internal sealed class Garden
{
    private const double SwingTime = 0.7;

    private static readonly Vector2 Bed = new(0, -3.1f);
    private static readonly Vector2 CanHome = new(3.4f, -2.6f);
    /// <summary>
    /// Comes to (1.7, -0.8): to the right of the bed and above it, so that the tilted can pours
    /// towards it.
    /// </summary>
    private static readonly Vector2 AboveBed = Bed + new Vector2(1.7f, 2.3f);

    /// <summary>
    /// Begins and ends at scale 1, so the loop has no jump. It does not stop by itself; the "Ideal"
    /// trigger, which leads to no clip, ends it.
    /// </summary>
    private static readonly AnimationClip Pulse = new AnimationClip("Pulse", 0.8f, ClipEnd.Loop).Scale(
        "",
        (0, 1),
        (0.4f, 1.15f),
        (0.8f, 1)
    );

    /// <summary>The catalogue's has no stem.</summary>
    private static readonly Sprite TallSunflower = Composed.Painted(
        "sunflower on its stem",
        200,
        280,
        canvas =>
        {
            new Sketch(canvas).Bold(Forms.Box(-8, 0, 16, 138, 5), new Ink(Palette.Green).Dark(0.2f), 3);
            canvas.DrawFitted(Pictures.Sunflower, Composed.Around(0, -40, 200, 200));
        }
    );

    private readonly Stage stage;
    private readonly SceneObject root = new("Garden");
    private readonly SceneObject seed;
    private readonly SceneObject sprout;

    public Garden(Stage stage)
    {
        this.stage = stage;
        stage.TakesAnswers(stage.Prop(OutdoorArt.Soil, Bed, parent: root, order: 2));
        seed = Planted(Pictures.Seed, size: 0.8f);
        sprout = Planted(Pictures.Sprout, size: 1.7f);
        var can = stage.Prop(Pictures.WateringCan, CanHome, size: 2.3f, root, order: 5).Touchable().OnShadow(4);
        can.Add(new Game_505WaterCanInteraction());
        Can = can.Hidden().Add(new Animator { States = new AnimationSet().With(Pulse).OnTrigger("Ideal", null) });
    }

    /// <summary>Out of sight until the plant is thirsty, since one question asks for it.</summary>
    public Animator Can { get; }

    /// <summary>The seed lies on the bed for a moment, and sinks into it.</summary>
    public void Sow(Steps steps)
    {
        Grow(steps, null, seed);
        steps.Move(seed, Bed - 0.6f * Vector2.UnitY, 0.6).Wait(0.6).Hide(seed);
    }

    public void Sprout(Steps steps) => Grow(steps, seed, sprout);

    /// <summary>
    /// The flower is placed, hidden, as soon as this is called, so one for each seed waits on the
    /// bed and only the section that is played brings its own into view.
    /// </summary>
    public void Bloom(Steps steps, Thing flower) =>
        Grow(steps, sprout, Planted(flower == Pictures.Sunflower ? TallSunflower : flower, size: 4));

    /// <summary>The can swings over the bed, pours, and goes back.</summary>
    public Steps Water(Steps steps)
    {
        var can = Can.Owner;
        // The move and the tilt run together, and the wait is as long as both, so the rain starts
        // once the can is in place.
        steps
            .Move(can, AboveBed, SwingTime, hop: 0.6f)
            .Signal(() => can.RotateTo(35, SwingTime), "tilt")
            .Wait(SwingTime);
        steps.Sound(Sounds.Rain);
        // The splashes fall from 1.4 through 1.05 and 0.7 to 0.35 above the bed, 0.3 seconds
        // apart. With both swings, a watering takes 0.7 + 1.2 + 0.7 = 2.6 seconds.
        for (int splash = 0; splash < 4; splash++)
            steps.Effect(Fx.Splash, Bed + Vector2.UnitY * (1.4f - 0.35f * splash), 0.7f).Wait(0.3);
        return steps.Move(can, CanHome, SwingTime).Signal(() => can.RotateTo(0, SwingTime), "stand up").Wait(SwingTime);
    }

    private static void Grow(Steps steps, SceneObject? from, SceneObject into)
    {
        // The seed is first in line and has nothing to replace.
        if (from is not null)
            steps.Hide(from);
        steps.Enters(into).Effect(Fx.Sparkle, Bed + Vector2.UnitY).Sound(Sounds.SlideUp).Wait(0.8);
    }

    /// <summary>
    /// The pivot near the foot makes pictures of different sizes stand on the same spot of the bed,
    /// instead of being centred on it.
    /// </summary>
    private SceneObject Planted(Sprite picture, float size) =>
        stage.Prop(picture.WithPivot(0.5f, 0.08f), Bed, size, root, order: 1).Hidden();
}
