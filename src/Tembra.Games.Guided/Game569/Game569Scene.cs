/*
 * Stages a clock reading game in which a dolphin crosses the sea from right to left as rounds are
 * answered. The dolphin is one prop with two pictures: it swims half sunk, and signals swap in the
 * whole leaping picture before each right answer is celebrated and the swimming one again after
 * LeapTime. The rings are a second prop that makes the same crossing just beneath it. At the end
 * both come to the middle.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game569;

/// <summary>On the coast, the child reads the clock, and a dolphin leaps through the sea right on time.</summary>
public sealed class Game569Scene() : GuidedScene(569, Setting.Coast, new ReadTheClock(level: 2))
{
    private const double LeapTime = 0.9;

    /// <summary>No higher than the clock hangs.</summary>
    private const float UnderClock = 0.6f;
    private static readonly Vector2 Start = new(4.2f, -0.25f);

    /// <summary>Only its head and back are above the water.</summary>
    private static readonly Sprite Swimming = Composed.Painted(
        "swimming dolphin",
        128,
        128,
        canvas =>
        {
            // The clip keeps y from -64 to 4, the upper 68 of 128 pixels. It belongs to the
            // sketch, so the picture has to be drawn before the using block ends.
            using (new Sketch(canvas).Within(Box(-64, -64, 128, 68)))
                canvas.DrawFitted(Pictures.Dolphin, Composed.Around(0, 0, 128, 128));
        },
        Posture.Floats
    );

    protected override Line Story => new("When will the dolphin jump?", "¿A qué hora saltará el delfín?");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_569_ChallangeController());
        var clocks = stage.Subjects(
            new() { IsBare = true, Area = Bounds.Around(new Vector2(0, 2.8f), new Vector2(3.6f)) }
        );
        Array.ForEach(clocks, clock => clock[0].Owner.HeldUp(stage));
        stage.FramedOptions(game, FrameProps.Billboard, new() { Size = new(2.4f), Layout = Layout.Ground(-3.8f) });
        stage.DemonstratesBySignal(game);
        var rings = stage.Prop(SeaArt.Ripples(44, 9), Start - 0.05f * Vector2.UnitY, order: -16);
        var dolphin = stage.Prop(Swimming, Start, size: 1.6f, order: -15);
        // The swimming sprite is read now, before a signal replaces it, so that the dive can put
        // it back. The leaping one is fitted to the prop's own size of 1.6, or the dolphin would
        // change size in the air.
        var (swimming, leaping) = (dolphin.Picture().Sprite, Pictures.Dolphin.Sprite.Fitted(1.6f, 1.6f));
        stage.Every(round => round.Correct.Before).Signal(() => dolphin.Picture().Sprite = leaping, "leap");
        stage.Travels(dolphin, Start with { X = -Start.X }, Sounds.Whoosh, hop: UnderClock);
        stage.Travels(rings, rings.Position with { X = -Start.X }, Sounds.Splash);
        stage
            .Every(round => round.Correct.Before)
            .Wait(LeapTime)
            .Signal(() => dolphin.Picture().Sprite = swimming, "dive");
        // No dive follows here, so the dolphin keeps its leaping picture and comes to rest at y
        // 0.45, above the rings at -0.3.
        stage
            .Ending.Before.Signal(() => dolphin.Picture().Sprite = leaping, "leap for joy")
            .Sound(Sounds.Whoosh)
            .Move(rings, rings.Position with { X = 0 }, LeapTime)
            .Move(dolphin, new Vector2(0, Start.Y + 0.7f), LeapTime, hop: 1.4f)
            .Wait(LeapTime)
            .Sound(Sounds.Splash);
        stage.Reunites(round => round.Answer, level: -3.8f, step: 2, size: 1.8f);
    }
}
