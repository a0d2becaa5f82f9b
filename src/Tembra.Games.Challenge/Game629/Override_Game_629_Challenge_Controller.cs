/*
 * Runs a game in which pictures are dragged into books, and then the tidying of those books. Small
 * public methods are called from the script to show, place and fade a book and to jump in the
 * timeline. EndSequenceStart pauses the timeline until the books set isbreakwhileloop or the
 * ending watch runs out. Either way it jumps to TidyingTime, where endAnimationOfEndSeqStarts
 * tells the remaining books to go.
 */
namespace Tembra.Games.Challenge.Game629;

/// <summary>A picture is dragged into each book. At the end the books go on a shelf.</summary>
public sealed class Override_Game_629_Challenge_Controller : ChallengeController
{
    /// <summary>
    /// The scene pins its tidying section to this same value, so the jump after the wait lands on
    /// its start.
    /// </summary>
    public const double TidyingTime = 817;

    public static readonly Vector2 Lectern = new(-1.78f, -0.66f);

    /// <summary>The part of a book that is read out.</summary>
    public const string Riddle = "Riddle";

    private const double FadeTime = 0.5;

    // By challenge.
    public required SceneObject[] books;
    public required double[] timetoJump;

    public required ParticleEmitter particleSystem;
    public required SceneObject shelf;
    public required AudioClip audioClipNew;

    /// <summary>The last book is on the shelf.</summary>
    public bool isbreakwhileloop;
    public int countObjectDrops;

    public delegate void EndAnimationOfEndSeqStarts();

    public event EndAnimationOfEndSeqStarts? endAnimationOfEndSeqStarts;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            GivesUpOnDrops = true,
            SkipFadeTime = FadeTime,
        };
    protected override bool GivesUp => wrongAnsGivenCount >= WrongAnswerLimit;

    /// <summary>
    /// Takes in the direct children, because the riddle on the page has a fade of its own.
    /// </summary>
    public void FadeObjects(SceneObject book) => FadeEach([book, .. book.Children], 0, FadeTime);

    public void GivenFadeInOptions(SceneObject thing) => Fade(thing, 1, FadeTime);

    public void ResetPosition(SceneObject thing) => thing.Position = Lectern;

    /// <summary>
    /// Challenge 1 uses entry 0, so a challenge must be running when this is called.
    /// </summary>
    public void JumTimelinegivenfloat() => JumpToSpecificInstanceinTimelien(timetoJump[ChallengeId - 1]);

    public void JumpToSpecificInstanceinTimelien(double time) => timeLineControllerInstance.JumpToSpecificTime(time);

    public void HandGestureremove() => Owner.Require<CharacterAnimator>().IsHandGestureRequired = false;

    public void PlayeAudio() => audioManagerInstance.PlayAudioClip(audioClipNew);

    public void EndSequenceStart() => StartRoutine(Pausethetimeline);

    public void EndAnimationForEndSequneceStarts()
    {
        endAnimationOfEndSeqStarts?.Invoke();
        particleSystem.PlayAt(shelf.Position);
    }

    protected override void PlaceOption(Answer answer)
    {
        var page = answer.Target!.targetObject!.Position;
        TransformAnimation.Fly(
            answer.Object,
            page,
            withScaling: false,
            picture =>
            {
                // The answer lands before its picture is switched off. The reward plays at the
                // page's position, which was read before the flight.
                Land(answer);
                picture.Active = false;
                PlayRewardAt(page);
            }
        );
    }

    /// <summary>Nobody is hurried. Books that are left lying go up by themselves in the end.</summary>
    private async Task Pausethetimeline()
    {
        // Paused before the wait begins, or the script would run on into what follows the finale.
        PauseTimeline();
        var (watch, isLeft) = (World.Find<EndingWatch>()!, false);
        watch.Await(() => isLeft = true);
        // Whichever comes first ends the wait: the fifth book, or the watch's callback.
        await Wait.Until(() => isbreakwhileloop || isLeft);
        // The watch is told in both cases, also when the child finished before it ran out.
        watch.Done();
        JumpToSpecificInstanceinTimelien(TidyingTime);
    }
}
