using Tembra.Games.Sets.OrderedLights;
using Tembra.Games.Sets.Tunes;

namespace Tembra.Games.Challenge.Game400;

/// <summary>
/// The ordered-tap game whose order may name an option more than once, so that a lit one stays in play.
/// </summary>
public sealed class Game_400ChallengeController : LightsController
{
    public override bool HasAllCorrectAnswers => correctAnsGivenForCurrentChallenge >= Order.Length;

    /// <summary>By challenge and option.</summary>
    public required AudioClip[][] voices;

    /// <summary>Seconds from one to the next for a child who tries how they sound.</summary>
    private const double LongestBreak = 2.2;

    private readonly TuneEar ear = new();

    /// <summary>Hears what is played on the sign as well as on the players.</summary>
    private readonly TuneEar reader = new();
    private Settling echoing;

    /// <summary>Until then she may only try the players, or read along, and no slip in the tune is forgiven.</summary>
    private bool isTuneShown;

    /// <summary>What has been decided about a note before it is scored.</summary>
    private bool? verdict;

    /// <summary>A wrong note, unless another was played after it.</summary>
    private int? missed;

    /// <summary>The players as they were touched one after the other, and when the last one was.</summary>
    private readonly List<int> touched = [];
    private double touchedAt;

    protected override bool LocksLitOption => false;
    protected override bool SpendsRightAnswers => false;

    private IEnumerable<SceneObject> Tune => Order.Select(OptionObject);

    /// <summary>She has touched one player after the other, from end to end, to hear what each is like.</summary>
    private bool HasTriedAll =>
        touched.Count >= Options.Count
        && touched[^Options.Count..] is var last
        && (last.SequenceEqual(last.Order()) || last.SequenceEqual(last.OrderDescending()))
        && last.Distinct().Count() == last.Count;

    /// <summary>
    /// A player that is tapped again and again in a hurry has been tapped once, unless the tune wants it twice. A wrong note
    /// is only one if the child rests after it.
    /// </summary>
    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        var isEcho = itemSeqId == ansId && !echoing.IsOver && !IsCorrectTap(itemSeqId);
        echoing.Begin();
        if (isEcho)
        {
            Sound(itemSeqId);
            return;
        }
        missed = null;
        reader.Hear(OptionObject(itemSeqId), Tune, mayBegin: true);
        if (Clock.Time - touchedAt > LongestBreak)
            touched.Clear();
        touched.Add(itemSeqId);
        touchedAt = Clock.Time;
        if (IsCorrectTap(itemSeqId))
        {
            base.CheckForCorrectAnswer(itemSeqId);
            return;
        }
        // She has begun on the sign.
        if (reader.Notes == Order.Length)
        {
            Judge(itemSeqId, isRight: true);
            return;
        }
        TakeAsNoAnswer(itemSeqId);
        if (isTuneShown)
            ear.Miss(OptionObject(itemSeqId), Tune);
        else
            StartOver();
        if (IsHostSpeaking || HasTriedAll)
            return;
        missed = itemSeqId;
        World
            .Find<CountedAnswers>()!
            .Touch(
                OptionObject(itemSeqId),
                things: 1,
                isRight: false,
                () =>
                {
                    if (missed == itemSeqId)
                        Judge(itemSeqId, isRight: false);
                }
            );
    }

    public void TuneShown() => isTuneShown = true;

    /// <summary>
    /// The tune, or a part of it, may be played on the sign that shows it. Who only reads there, and then plays, has lost
    /// nothing.
    /// </summary>
    public void Read(int player)
    {
        if (!OptionObject(player).Require<InteractionManager>().AwaitsTap)
            return;
        missed = null;
        reader.Hear(OptionObject(player), Tune, mayBegin: true);
        Sound(player);
        if (isTuneShown && reader.Notes == Order.Length)
            reader.EndAfterRest(this, () => Judge(player, isRight: true));
    }

    private void Judge(int player, bool isRight)
    {
        verdict = isRight;
        base.CheckForCorrectAnswer(player);
        verdict = null;
        reader.Forget();
    }

    protected override void TakeAsNoAnswer(int option)
    {
        ansId = option;
        Sound(option);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        ear.Forget();
        reader.Forget();
        touched.Clear();
        missed = null;
        isTuneShown = false;
    }

    protected override bool IsCorrectTap(int index) =>
        verdict ?? ear.Expects(OptionObject(index), Tune, IsHostSpeaking);

    protected override void OnCorrect(Answer answer)
    {
        if (verdict is null)
            ear.Hear(answer.Object, Tune, IsHostSpeaking);
        var notes = verdict is null ? ear.Notes : reader.Notes;
        if (notes <= count)
            foreach (var other in Options.Where(option => option != answer.Option))
                PutOut(other);
        // This note is about to be counted.
        correctAnsGivenForCurrentChallenge = notes - 1;
        base.OnCorrect(answer);
    }

    protected override void StartOver()
    {
        ear.Forget();
        base.StartOver();
    }

    /// <summary>Each player sounds, and moves, at every tap.</summary>
    protected override void PlayCorrectSound(Answer answer) => Sound(answer.Index);

    protected override void OnLightShown(int option) => Sound(option);

    private void Sound(int player)
    {
        audioManagerInstance.PlayAudioClip(voices[ChallengeId - 1][player]);
        OptionObject(player).Play(Motions.Pulse);
    }
}
