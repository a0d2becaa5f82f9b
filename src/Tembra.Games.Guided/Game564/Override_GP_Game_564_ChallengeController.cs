/*
 * Judges the gifts and keeps the friends' hands, faces and hint wiggles in step with them. A drop
 * passes through DropAnswer, which can turn a right answer wrong in the riding challenge;
 * CarryToTarget then updates the friend and lands the thing, and FollowUpDrop decides whether to
 * go on taking input. AnsweredObj holds the helmets and bikes given so far, and both the judging
 * and the smiles depend on it. The option scripts call back to stop and restart the rocking paper.
 */
using Tembra.Games.Kit.Pieces;

namespace Tembra.Games.Guided.Game564;

/// <summary>
/// Two friends are given snacks, then what each lacks for drawing, and at last a helmet and a bike each.
/// </summary>
public sealed class Override_GP_Game_564_ChallengeController : GuidedDragController
{
    public const int DrawingChallenge = 2;
    public const int RidingChallenge = 3;
    private const double PointingTime = 0.65;

    public required Friend FirstCharacter;
    public required Friend SecondCharacter;

    /// <summary>Who has been given a helmet or a bike.</summary>
    public readonly List<AnsweredObjects> AnsweredObj = [];

    /// <summary>
    /// Set once the first friend has been given the drawing thing, so that later hint signals don't
    /// start the rocking again.
    /// </summary>
    private bool hasFirstCharacterStopped;
    /// <summary>
    /// The one option that is rocking, or null. InfiniteWiggle won't start another until
    /// StopInfiniteWiggle has cleared it.
    /// </summary>
    private SceneObject? infiniteWiggleObj;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            Demonstration = Demonstration.Jumps,
            Mouths = Mouths.BySignal,
            ThirdWrongAnswer = new() { CountsSuccess = true },
        };

    public void WiggleOptions(SceneObject option) => Wiggles.Shake(option, PointingTime);

    public void InfiniteWiggle(SceneObject option)
    {
        // A missing or inactive option is passed over, and so is one whose shouldMove is set, so a
        // late hint doesn't rock a thing while it is being moved.
        if (infiniteWiggleObj is null && option is { Active: true } && !ScriptOf(option).shouldMove)
            Wiggles.Rock(infiniteWiggleObj = option);
    }

    public override void StopInfiniteWiggle()
    {
        if (infiniteWiggleObj is not null)
            Wiggles.Stop(infiniteWiggleObj);
        infiniteWiggleObj = null;
    }

    public void InfiniteWiggleFirstCharacter()
    {
        if (!hasFirstCharacterStopped)
            Wiggles.Rock(FirstCharacter.Owner);
    }

    public void StopInfiniteWiggleFirstCharacter() => Wiggles.Stop(FirstCharacter.Owner);

    protected override void OnChallengeStarting(int challenge) => ResetCharactersAsPerOpp();

    protected override void Demonstrate(int option) => ScriptOf(OptionObject(option)).CheckAnswerForFirstOpp();

    /// <summary>A second helmet or bike for the same friend is a wrong answer.</summary>
    protected override Answer DropAnswer(int index, SceneObject? zone)
    {
        var answer = base.DropAnswer(index, zone);
        // AnsweredObjects is a record, so Contains compares friend and kind by value. If Mia has a
        // helmet, a second helmet for her is wrong, while a bike for her or a helmet for Leo keeps
        // the base result.
        return ChallengeId == RidingChallenge && AnsweredObj.Contains(GiftOf(answer))
            ? answer with
            {
                IsCorrect = false,
            }
            : answer;
    }

    protected override void OnWrong(Answer answer)
    {
        StopInfiniteWiggleFirstCharacter();
        StopInfiniteWiggle();
    }

    protected override void CarryToTarget(Answer answer)
    {
        // The answer must have a target whose object carries a Friend; the code relies on that
        // without checking.
        var friend = answer.Target!.targetObject!.Require<Friend>();
        // A helmet or bike is noted for later checks, and the smile waits for the pair. Other
        // gifts change the hands and face at once and bring their reward here.
        if (ChallengeId == RidingChallenge)
            AddAnsweredObject(GiftOf(answer), friend);
        else
        {
            friend.SwapHands();
            friend.SwapFace(smiles: true);
            PlayRewardAt(friend.Owner.Position);
        }
        // The first friend rocks as a hint for the drawing thing, so the rocking ends for good
        // when that friend gets it.
        if (ChallengeId == DrawingChallenge && friend == FirstCharacter)
        {
            StopInfiniteWiggleFirstCharacter();
            hasFirstCharacterStopped = true;
        }
        Land(answer);
    }

    /// <summary>Only the last gift of a challenge brings its feedback.</summary>
    protected override Task FollowUpDrop(Answer answer)
    {
        if (HasAllCorrectAnswers)
            return base.FollowUpDrop(answer);
        // More gifts are due, so input is opened again, except in a demonstration, where the child
        // must not drag yet.
        if (!IsDemonstrating)
            AcceptOptionInput();
        return Task.CompletedTask;
    }

    protected override Task ShowAnswer() => FillPlaces();

    /// <summary>Everything leaves together, so that nobody sits on a bike without a helmet.</summary>
    protected override void ClearOptions() { }

    private static Override_GP_Game_564_InteractionManager ScriptOf(SceneObject option) =>
        option.Require<Override_GP_Game_564_InteractionManager>();

    private static AnsweredObjects GiftOf(Answer answer) =>
        new(answer.Target?.targetObject, ScriptOf(answer.Object).optionType);

    private void AddAnsweredObject(AnsweredObjects gift, Friend friend)
    {
        AnsweredObj.Add(gift);
        // One gift isn't enough for a smile. DropAnswer turns away a second of the same kind, so a
        // count of two means a helmet and a bike.
        friend.SwapFace(smiles: AnsweredObj.Count(given => given.collidedObj == friend.Owner) > 1);
    }

    private void ResetCharactersAsPerOpp()
    {
        StopInfiniteWiggle();
        foreach (var friend in (Friend[])[FirstCharacter, SecondCharacter])
        {
            friend.SwapFace(smiles: false);
            // The hands changed by earlier gifts go back to their first state for riding; in the
            // other challenges they are left as they are.
            if (ChallengeId == RidingChallenge)
                friend.ResetHands();
        }
    }

    public sealed record AnsweredObjects(
        SceneObject? collidedObj,
        Override_GP_Game_564_InteractionManager.OptionType OptionType
    );
}
