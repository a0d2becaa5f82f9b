using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Sets.Lifts;

/// <summary>
/// A container with a rail over it. Once the handle has run along the rail, the round's picture rises from it.
/// </summary>
public sealed class Lift
{
    private const float Low = -0.9f;
    private const float High = 2.4f;

    /// <summary>Clear of whatever the container is heaped with.</summary>
    private const float AboveLoad = -0.25f;
    private const double RiseTime = 0.8;

    private const double SlideTime = 0.6;

    /// <summary>Further back than host and avatar.</summary>
    public static readonly Vector2 Foot = new(0, -3.3f);

    /// <summary>Where the container makes room for the answers.</summary>
    private static readonly Vector2 Aside = Foot with { X = -2.7f };

    /// <summary>From there it is out of the picture.</summary>
    private static readonly Vector2 RolledOff = new(9, 0);

    private static readonly Sprite Rail = Drawn.Sprite(
        "dotted rail",
        s =>
        {
            for (var dot = -3; dot <= 3; dot++)
                s.Bold(Disc(0, 28 * dot, 7), Ink.White, 0);
        }
    );

    private static readonly Sprite Cord = Drawn.Sprite("cord", s => s.Line("M0 0V-640", Ink.Dusk, 6));

    private readonly Stage stage;
    private readonly SceneObject rig;
    private readonly SceneObject grip;

    public Lift(Stage stage, Sprite handle, bool upwards)
    {
        this.stage = stage;
        var (home, end) = (Foot with { Y = upwards ? Low : High }, Foot with { Y = upwards ? High : AboveLoad });
        rig = new SceneObject("Lift", stage.Play);
        stage.Prop(Rail, (home + end) / 2, parent: rig, order: -6);
        Target = stage.DropZone(end, handle.Silhouette(Color.White.WithAlpha(0.6f)), size: 1.9f, parent: rig);
        grip = stage.Prop(handle, home, size: 1.7f, new SceneObject("Home of the handle", rig) { Position = home });
        if (!upwards)
            stage.Prop(Cord, home + Vector2.UnitY * 0.6f, parent: grip, order: -1);
        Hand = DemoHand.Repeating(Move.Drag(grip, Target));
        (Back, Front) = (stage.Prop(handle, Foot, order: -12).Picture(), stage.Prop(handle, Foot, order: 15).Picture());
        rig.Hidden();
    }

    /// <summary>On wheels, each container drives on, and the next one drives up.</summary>
    public bool Rolls { get; init; }

    public SceneObject Target { get; }
    public SceneObject Hand { get; }
    public SpriteRenderer Back { get; }
    public SpriteRenderer Front { get; }
    public double[] JumpTimes => stage.Each(round => round.Question.Start);

    /// <summary>Where the answers have room beside it.</summary>
    public static Bounds Beside { get; } = new(new(-0.2f, -3.5f), new(5.3f, 2.7f));

    /// <summary>Call it once the options are staged.</summary>
    /// <returns>By round, the picture that rises.</returns>
    public SpriteRenderer[] Script(
        LiftController game,
        LiftHandle handle,
        StageKeyboard keyboard,
        Holder? mount,
        Line task
    )
    {
        grip.AsOption(handle);
        (Front.Sprite, Back.Sprite) = game.introSprites[0];
        stage.Keyboard = keyboard;
        var subjects = stage.Subjects(
            new() { On = mount, Area = Bounds.Around(Aside with { Y = 1.5f }, new Vector2(4.4f, 4.4f)) }
        );
        foreach (var round in stage.Rounds)
        {
            var subject = subjects[round.Index][0].Owner;
            round.Prepare(() =>
            {
                (subject.Position, subject.Scale) = (Aside + Vector2.UnitY, Vector2.Zero);
                Front.Owner.Position = Back.Owner.Position = Foot;
                if (Rolls && round.Number > 1)
                    DriveUp();
            });
            if (Rolls && round.Number < stage.Rounds.Count)
                round
                    .Solved.After.Move(Front.Owner, Aside - RolledOff, SlideTime)
                    .Move(Back.Owner, Aside - RolledOff, SlideTime);
            var step = round.OpensWith(task);
            step.Before.Signal(game.SetIntroSprites).Play(Front.Owner, Motions.Squash).Show(rig);
            step.After.Show(Hand);
            round.Turns.Insert(0, new Turn(Move.Drag(grip, Target)));

            // A child who does not move the handle, though asked again, is not kept waiting for the question.
            var help = round.Section("help with the handle");
            help.Speech.Say(Patter.Together).Signal(keyboard.ResetAccessibility).Signal(handle.ResetPosition);
            help.Then(round.Question);
            round.Prompt.Before.GoTo(step, when: () => IsWaiting() && game.IdlePrompts < 2).GoTo(help, when: IsWaiting);
            bool IsWaiting() => handle.IntroOppNo == round.Number;

            round
                .Question.Before.Hide(rig)
                .Hide(Hand)
                .Move(Front.Owner, Aside, SlideTime)
                .Move(Back.Owner, Aside, SlideTime)
                .Wait(SlideTime)
                .Sound(Sounds.SlideUp)
                .Signal(() => Rise(subject), "the picture rises")
                .Wait(RiseTime)
                .BringsOptionsOn(round);
        }
        return [.. subjects.Select(pictures => pictures[0])];
    }

    private void DriveUp()
    {
        foreach (var part in (SceneObject[])[Front.Owner, Back.Owner])
        {
            part.Position = Foot + RolledOff;
            part.MoveTo(Foot, SlideTime);
        }
    }

    private static void Rise(SceneObject subject)
    {
        subject.MoveLocalTo(Vector2.Zero, RiseTime);
        subject.ScaleTo(1, RiseTime);
    }
}
