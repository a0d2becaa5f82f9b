using Tembra.Games.Sets.PickAndFly;

namespace Tembra.Games.Challenge.Game433;

/// <summary>
/// In the last two challenges nothing flies, and the options that a pick lists as its targets stop being right.
/// </summary>
public sealed class Game433ChallengeController : PickAndFlyController
{
    public const string WrongTrigger = "1";
    public const int FamilyChallenge = 4;
    public const int PairsChallenge = 5;
    public const int Picks = 3;
    private const double HighlightTime = 0.2;

    /// <summary>In seconds. Who taps a picture twice has picked it.</summary>
    private const double DoubleTap = 0.8;

    public required double[] Opp4JumpTimings;
    public required double[] Opp5JumpTimings;

    /// <summary>Tells in the family challenge why a first pick is picked no more.</summary>
    public required AudioClip AllMustRhyme;

    /// <summary>What may be picked as the last two challenges begin.</summary>
    private OptionDataContainer[] possible = [];

    private readonly List<OptionDataContainer> picked = [];
    private double pickedAt;

    /// <summary>The last pick that was taken back, and when. Who goes on to the next pick only says them.</summary>
    private (int Item, double Time)? takenBack;

    /// <summary>What was touched last of all that does not go with the picks. Another trio may begin with it.</summary>
    private int? stray;

    protected override int LastArrival => Rules.totalCorrectOptionsInEachChallenge;

    protected override bool Flies => ChallengeId < FamilyChallenge;

    protected override double[]? JumpTimings =>
        ChallengeId switch
        {
            FamilyChallenge => Opp4JumpTimings,
            PairsChallenge => Opp5JumpTimings,
            _ => null,
        };

    public override void UpdateChallengeData()
    {
        base.UpdateChallengeData();
        if (Rules.overrideCorrectIncorrectOptionCount && !Flies)
            (Rules.totalCorrectOptionsInEachChallenge, Rules.totalIncorrectOptionsInEachChallenge) = (
                Picks,
                Options.Count - Picks
            );
        possible = [.. Options.Where(option => option.IsCorrect)];
        picked.Clear();
        stray = null;
    }

    /// <summary>
    /// A tap on what is picked takes it back. Who pulls it to the water has picked it only once more. Whatever rhymes with
    /// others may be the first pick, so until there are two, each gives way to the next. Later they give way to two others
    /// that rhyme.
    /// </summary>
    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        var option = Options[itemSeqId];
        if (picked.Contains(option))
        {
            var isPulled = Pointer.WentUp && !Pointer.IsTap;
            if (takenBack is var (said, time) && Clock.Time - time <= CountedAnswers.Pause)
            {
                takenBack = null;
                base.CheckForCorrectAnswer(said);
            }
            else if (!isPulled && Clock.Time - pickedAt > DoubleTap)
            {
                TakeBack(option);
                takenBack = (itemSeqId, Clock.Time);
            }
            return;
        }
        takenBack = null;
        var givesWay = ChallengeId == FamilyChallenge && picked.Count == 1 && IsRuledOut(option);
        if (givesWay)
            TakeBack(picked[0]);
        else if (IsRuledOut(option) && BeginsAnew(option))
        {
            picked.ToList().ForEach(TakeBack);
            base.CheckForCorrectAnswer(stray!.Value);
        }
        stray = IsRuledOut(option) ? itemSeqId : null;
        base.CheckForCorrectAnswer(itemSeqId);
        if (givesWay)
            audioManagerInstance.PlayAudioClipForLipSync(AllMustRhyme);
    }

    public void HighlightOff() => HideMarks(option => option.IsCorrect);

    /// <summary>
    /// Whoever goes along the pictures, and says them aloud, has not chosen yet. So what does not go with her picks is
    /// judged only where her finger rests, as all that is wrong from the start.
    /// </summary>
    protected override void OnOptionsShown(int challenge)
    {
        if (Flies)
            return;
        foreach (var option in Options)
        {
            var script = option.interactionObject.Require<InteractionManager>();
            var usual = script.IsMeant;
            script.IsMeant = tapped => !Awaits(tapped) && usual(tapped);
        }
    }

    /// <summary>What can be taken back can be tapped again.</summary>
    protected override bool SpendsRightAnswers => Flies && base.SpendsRightAnswers;

    protected override Task ShowFirst(Answer answer)
    {
        Sparkles[correctAnsGivenForCurrentChallenge].PlayAt(answer.Object.Position);
        var shown = base.ShowFirst(answer);
        answer.Object.Require<Collider>().Enabled = !Flies;
        return shown;
    }

    protected override void OnAnswer(Answer answer)
    {
        if (Flies || !answer.IsCorrect)
            return;
        picked.Add(answer.Option);
        pickedAt = Clock.Time;
        RuleOutRivals(answer.Option);
    }

    /// <summary>Of all that would still do, only as many stay right as belong together.</summary>
    protected override void OnLost(int challenge)
    {
        if (Flies)
            return;
        foreach (var option in Options.Where(option => option.IsCorrect))
            RuleOutRivals(option);
    }

    protected override async Task ShowAnswer()
    {
        await base.ShowAnswer();
        if (Flies)
            return;
        foreach (var option in Options.Where(option => option.IsCorrect))
            ShowMark(option);
    }

    protected override void OnWrong(Answer answer) => answer.Object.Require<Animator>().SetTrigger(WrongTrigger);

    /// <summary>It would do, but for what is picked.</summary>
    private bool IsRuledOut(OptionDataContainer option) => !option.IsCorrect && possible.Contains(option);

    private bool BeginsAnew(OptionDataContainer option) =>
        ChallengeId == FamilyChallenge
        && stray is { } first
        && Options[first] != option
        && Options[first].IndexOfTarget(option.interactionObject) < 0;

    private bool Awaits(InteractionManager tapped)
    {
        if (!tapped.AwaitsTap || Pointer.TakenByKey is not null)
            return false;
        var option = Options[tapped.sequanceId];
        if (!IsRuledOut(option) || BeginsAnew(option) || (ChallengeId == FamilyChallenge && picked.Count == 1))
            return false;
        stray = tapped.sequanceId;
        World.Find<CountedAnswers>()!.Touch(tapped.Owner, things: 0, isRight: false, Choose);
        return true;

        void Choose()
        {
            if (stray == tapped.sequanceId)
                tapped.Tap();
        }
    }

    private void TakeBack(OptionDataContainer pick)
    {
        picked.Remove(pick);
        correctAnsGivenForCurrentChallenge--;
        ShowMark(pick, false);
        audioManagerInstance.PlayAudioClip(Sounds.Tap);
        foreach (var option in possible)
            option.interactionOptionData.isCorrect = true;
        picked.ForEach(RuleOutRivals);
    }

    private void RuleOutRivals(OptionDataContainer pick)
    {
        foreach (var other in Options.Where(other => pick.IndexOfTarget(other.interactionObject) >= 0))
            RuleOut(other);
    }

    protected override void ClearOptions()
    {
        if (Flies)
        {
            base.ClearOptions();
            return;
        }
        StopSparkles();
        HighlightOff();
        After(HighlightTime, () => FadeAllOptions(SkipFadeTime));
    }
}
