/*
 * Stages a size comparison in which each round has its own herd of elephants, waiting off to the
 * right. The steps before the question walk the herd in, and those after a right answer walk it
 * out to the left, except in the last round, whose family stays for the ending. The controller
 * switches the elephants' gait and holds the timeline while clips play, so its signals are woven
 * into the steps here.
 */
namespace Tembra.Games.Guided.Game129;

/// <summary>On the savanna, families of elephants walk by, and the child finds the biggest or the smallest.</summary>
public sealed class Game129Scene() : GuidedScene(129, Setting.Savanna, new BigAndSmall(level: 2, Pictures.Elephant))
{
    private const double WalkTime = 2.6;
    private const float BiggestSize = 3.3f;
    private static readonly Vector2 OffStage = new(14, 0);

    /// <summary>
    /// The trigger names must match those that the controller fires. Of the four, IdleToWalk alone
    /// brings a clip, a rocking between -3 and 3.
    /// </summary>
    private static readonly AnimationSet Gait = new AnimationSet(Motions.Breathe)
        .OnTrigger(
            "IdleToWalk",
            new AnimationClip("walk", 0.6f, ClipEnd.Loop).Rotate("", (0, -3), (0.3f, 3), (0.6f, -3))
        )
        .OnTrigger("WalkToIdle", null)
        .OnTrigger("FadeOutObject", null)
        .OnTrigger("FadeInObject", null);

    protected override Line Story => new("The elephants are out for a walk!", "¡Los elefantes salieron a pasear!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        var game = stage.Controller(
            new GP129_ChallengeController
            {
                incorrectAnimController =
                [
                    .. stage
                        .Each(round => stage.Clip(round.Lesson.Hint))
                        .Select(hint => new IncorrectAnimController(hint, (float)hint.Length)),
                ],
                corrections = stage.Each(round => stage.Clip(round.Lesson.Wrong[0].Naming)),
            }
        );
        stage.HowToPlay = Patter.TapIt;
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        foreach (var round in stage.Rounds)
        {
            // Herd comes first, because it offers the options that the lines below reach through
            // round.Right and round.Options.
            var herd = Herd(stage, round);
            Walk(round.Question.Before, game, herd, Vector2.Zero).Signal(game.ResetTimeline).Wait(0.1);
            // Despite its name, the signalled method plays the hint here, since the controller was
            // given the hints as its clips.
            round.Prompt.Speech.Clear().Say(round.Lesson.Question).Signal(game.PlayIncorrectClip).Wait(0.1);
            foreach (var other in round.Options.Where(option => !option.IsRight))
                other.Feedback.Speech.Clear().Say(round.Lesson.Reminder);
            // A child of the elephant, so the hearts appear over it wherever it stands.
            var overhead = new SceneObject("Over its head", round.Right.Object)
            {
                LocalPosition = Vector2.UnitY * 2.7f,
            };
            round.Correct.Before.Effect(Fx.Hearts, overhead).Play(round.Right.Object, Motions.Hop);
            if (round != stage.Rounds[^1])
                Walk(BringBack(round.Correct.After, round), game, herd, -OffStage);
        }
        BringBack(stage.Ending.Before, stage.Rounds[^1]);
    }

    /// <summary>
    /// Wrong elephants may have faded, so the options are set back to full alpha before the family
    /// leaves or the ending begins.
    /// </summary>
    private static Steps BringBack(Steps steps, StagedRound round) =>
        steps.Signal(
            () => round.Options.ForEach(elephant => elephant.Object.Picture().Alpha = 1),
            "bring back the whole family"
        );

    private static SceneObject Herd(Stage stage, StagedRound round)
    {
        var herd = new SceneObject("Herd", round.Group);
        var family = round.Mixed(3);
        // One scale for the whole family keeps the proportions that the question is about. The
        // widest becomes 3.3 wide, and one half as wide becomes 1.65.
        var scale = BiggestSize / family.Max(member => member.Picture.Size.X);
        foreach (var (place, member) in family.Index())
        {
            var elephant = stage.Standing(
                member.Picture,
                new Vector2(3.45f * (place - 1), -3.1f),
                member.Picture.Size.X * scale,
                herd
            );
            elephant.AsOption().Add(new Animator { States = Gait });
            round.Offer(elephant, member, round.Lesson.Right.Contains(member));
        }
        round.Turns.Add(
            new Turn(Move.Tap(round.Right.Object), Move.Tap(round.Options.First(option => !option.IsRight).Object))
        );
        // Moved only now, after the elephants took their places around x = 0, so that a walk to
        // zero brings them exactly there.
        herd.Position = OffStage;
        return herd;
    }

    /// <summary>
    /// The wait is as long as the move, so the legs stop when the herd arrives.
    /// </summary>
    private static Steps Walk(Steps steps, GP129_ChallengeController game, SceneObject herd, Vector2 to) =>
        steps
            .Signal(() => game.InitiateWalk(true))
            .Move(herd, to, WalkTime)
            .Sound(Sounds.Steps)
            .Wait(WalkTime)
            .Signal(() => game.InitiateWalk(false));
}
