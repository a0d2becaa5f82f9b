using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.AnimalSizes;

namespace Tembra.Games.Challenge.Game257;

/// <summary>
/// At the campsite, a flashlight throws shadows on a sheet, and the thing that the child finds steps into its shadow.
/// </summary>
public sealed class Game257Scene() : ChallengeScene(257, Setting.Campsite, new Shadows(level: 3))
{
    private const int Things = 4;
    private const float ShadowSize = 2.9f;
    private const double SteppingTime = 0.7;

    /// <summary>From one to the next when all of them are back in the end.</summary>
    private const float Apart = 2;

    private static readonly Vector2 Middle = new(0, 1.34f);

    private static readonly Sprite Sheet = Drawn.Sprite(
        "shadow sheet",
        s => s.ShadowSheet(0, 0, 800, 290, Setting.Campsite.DownToGround(Middle.Y), Paints.Bark)
    );

    public override Sprite Icon => Pictures.Flashlight;

    protected override Line Story => new("Welcome to the shadow show!", "¡Empieza el teatro de sombras!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Reunites(
            round => BesideOthers(round.Lesson.Right[0]),
            level: -3.3f,
            step: Apart,
            size: 2.2f,
            isToScale: true
        );
        stage.HowToPlay = Patter.TapIt;
        stage.Prop(Sheet, Middle, order: -9);
        var shadows = stage.Each(round =>
            stage.Prop(round.Lesson.Shown[0], Middle, ShadowSize, round.Group, order: -8).Animated(Motions.Breathe)
        );
        // In the end, all shadows are on the sheet once more, over those that made them.
        stage.Exhibits(stage.Rounds.Select(round => round.Lesson.Shown[0]), Middle, Apart);
        stage.Controller(new Game257_OverrideScript());
        foreach (var (round, shadow) in stage.Rounds.Zip(shadows))
        {
            foreach (var (choice, feet) in round.Mixed(Things).Zip(Layout.Row(y: -3.6f).Places(Things, 0)))
            {
                var thing = stage
                    .Standing(choice.Picture, feet, 2.4f * AnimalSize.OfAnswer(choice.Value), round.Group)
                    .Unseen();
                thing.Add(PolygonCollider.Around(thing.Picture().Sprite!));
                thing.Add(new InteractionManager());
                round.Offer(thing, choice, round.Lesson.Right.Contains(choice));
            }
            round.TapsItsAnswer();
            var unveiled = stage.Prop(round.Lesson.Right[0].Picture, Middle, ShadowSize, shadow, order: -7).Hidden();
            round.Correct.Before.Effect(Fx.StarBurst, Middle);
            round
                .Solved.After.Signal(() => StepOff(round.Right.Object, unveiled), "step off the grass")
                .Sound(Sounds.Magic)
                .Move(unveiled, Middle, SteppingTime, hop: 0.6f)
                .Scale(unveiled, 1, SteppingTime)
                .Wait(SteppingTime);
            round.Correct.After.Sound(Sounds.Applause);
            round.Solved.After.Wait(0.8);
        }
    }

    /// <summary>What is to fill the shadow sets out from where it stands.</summary>
    private static void StepOff(SceneObject thing, SceneObject unveiled)
    {
        var from = thing.Picture().Bounds;
        (thing.Picture().Enabled, unveiled.Active, unveiled.Position) = (false, true, from.Center);
        unveiled.Scale = new Vector2(from.Width / unveiled.Picture().Sprite!.Size.X);
    }

    /// <summary>A tool is smaller than any animal.</summary>
    private static Sprite BesideOthers(Choice found) =>
        Mounting.Resized(
            found.Picture,
            found.Value is Thing { Topic: Topic.Animals } ? AnimalSize.OfAnswer(found.Value) : 0.6f
        );
}
