/*
 * Runs a game of placing two pieces, eyes and a mouth, on a face. Each release comes to
 * CheckForDDCorrectAnswer, which puts the piece on its spot or sends it home and judges the pair
 * once both spots are filled. The fields currEyes and currMouth hold what lies on the face, and
 * each step that places or removes a piece must keep them true. Homes are noted when the question
 * is first asked, and TakeOff relies on them. After a wrong pair only the wrong pieces go home,
 * and a right one stays.
 */
namespace Tembra.Games.Challenge.Game139;

/// <summary>The child puts eyes and a mouth on a face. The pair is judged as soon as both are there.</summary>
public sealed class G139_Challenge_Override : ChallengeController
{
    public const int BigChallenge = 5;
    public const float BigScale = 1.5f;

    // The spots on the face.
    public const string Eyes = "Eyes";
    public const string Mouth = "Mouth";

    private const int Pair = 2;
    private const float EmptyContainer = 0.5f;
    private const double ContainerFadeTime = 0.5;
    private const double JumpDelay = 0.05;
    private const double ShowingTime = 0.8;

    public required SceneObject treeFace;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<CorrectAnsSeq> correctAnsSeqList;

    /// <summary>Whether the other pieces fade once the face is right.</summary>
    public bool tempIsCorrect;

    private SceneObject? currEyes;
    private SceneObject? currMouth;
    /// <summary>
    /// Cleared for each new set of options, so that homes are noted once per challenge.
    /// </summary>
    private bool hasNotedPlaces;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            JudgesEveryRelease = true,
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };
    private CorrectAnsSeq Pieces => correctAnsSeqList[ChallengeId - 1];
    /// <summary>
    /// Pieces are enlarged to 1.5 on the face in challenge 5 and keep their size in the others.
    /// </summary>
    private Vector2 SizeOnFace => new(ChallengeId == BigChallenge ? BigScale : 1);
    /// <summary>
    /// The right piece is first in its list. An empty spot counts 0, as does a wrong piece.
    /// </summary>
    private int eyeCount => currEyes == Pieces.correctEyesOption[0] ? 1 : 0;
    private int mouthCount => currMouth == Pieces.correctMouthOption[0] ? 1 : 0;

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        (hasNotedPlaces, currEyes, currMouth) = (false, null, null);
        foreach (var option in Options)
        {
            option.interactionObject.LocalPosition = Vector2.Zero;
            FadeContainer(option.interactionObject, doFadeIn: true);
        }
    }

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        // A piece dragged off the face leaves its spot first. Otherwise, dropped there again, it
        // would be taken for an earlier occupant and sent home.
        if (currEyes == optionObj)
            currEyes = null;
        if (currMouth == optionObj)
            currMouth = null;
        // Dropped on none of its targets, so it goes home.
        if (Options[sequenceId].IndexOfTarget(collidingObj) < 0)
        {
            TakeOff(optionObj, reopenInput: true);
            return;
        }

        // The kind of piece chooses the spot, not the place where it was dropped: eyes let go over
        // another target still land on the eyes' spot.
        if (Pieces.correctEyesOption.Contains(optionObj))
            Place(optionObj, treeFace.Part(Eyes), ref currEyes);
        else
            Place(optionObj, treeFace.Part(Mouth), ref currMouth);
        // Half a face is not judged, so input opens again for the other piece.
        if (currEyes is null || currMouth is null)
        {
            AcceptOptionInput();
            return;
        }

        // Right only if both pieces are, 1 + 1 = 2. The answer is entered under the piece dropped
        // last, even if the other one is the mistake.
        var answer = TapAnswer(sequenceId, eyeCount + mouthCount == Pair);
        GameLog.Write(answer.IsCorrect ? "Correct" : "Wrong");
        TimelineJump(answer);
        if (answer.IsCorrect)
            CorrectData(answer);
        else
            WrongData(answer);
    }

    protected override void OnQuestionAsked(int challenge)
    {
        // The question may be asked again while a piece is on the face, and noting places then
        // would make the face its home.
        if (!hasNotedPlaces)
            Pieces.initialPos = [.. Options.Select(option => option.interactionObject.Position)];
        hasNotedPlaces = true;
    }

    /// <summary>
    /// Undoes the blocking in WrongData.
    /// </summary>
    protected override void OnMistakeExplained(int challenge) => ManageOptionColliderActivation(true);

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        effectManagerInstance.ResetLayerOfOption(option);
        if (reopenInput)
            AcceptOptionInput();
    }

    /// <summary>What the face still lacks goes to its own spot.</summary>
    protected override async Task ShowAnswer()
    {
        // Eyes come first and the mouth follows once they have arrived. A right piece already on
        // its spot is left alone.
        ClearContainers();
        await Bring(Pieces.correctEyesOption[0], currEyes, treeFace.Part(Eyes));
        await Bring(Pieces.correctMouthOption[0], currMouth, treeFace.Part(Mouth));
    }

    private async Task Bring(SceneObject piece, SceneObject? onSpot, SceneObject spot)
    {
        if (onSpot == piece)
            return;
        // Not awaited, so that the piece grows while it moves. Both take 0.8 seconds.
        _ = piece.ScaleTo(SizeOnFace, ShowingTime);
        await piece.MoveTo(spot.Position, ShowingTime);
    }

    private void Place(SceneObject piece, SceneObject spot, ref SceneObject? onSpot)
    {
        (piece.Position, piece.Scale) = (spot.Position, SizeOnFace);
        FadeContainer(piece, doFadeIn: false);
        effectManagerInstance.ResetLayerOfOption(piece);
        // The former occupant goes home without reopening input, since the caller decides that
        // once it knows whether the face is complete.
        if (onSpot is not null)
            TakeOff(onSpot, reopenInput: false);
        onSpot = piece;
    }

    private void TakeOff(SceneObject piece, bool reopenInput)
    {
        piece.Scale = Vector2.One;
        FadeContainer(piece, doFadeIn: true);
        // Homes are stored in the order of the options, so the piece's own sequence number finds
        // its home. OnQuestionAsked must have run before.
        MoveObjToAPosition(Pieces.initialPos[piece.Require<InteractionManager>().sequanceId], piece, reopenInput);
    }

    private void TakeOffIfWrong(ref SceneObject? onSpot, SceneObject right)
    {
        if (onSpot == right)
            return;
        // The spot cannot be empty here, because WrongData runs only after both have been filled.
        TakeOff(onSpot!, Rules.canClickDuringWrongAnswerPrompt);
        onSpot = null;
    }

    /// <summary>
    /// The container is the piece's parent. It is dimmed to half while its piece is on the face and
    /// restored when the piece goes home.
    /// </summary>
    private void FadeContainer(SceneObject piece, bool doFadeIn) =>
        Fade(piece.Parent!, doFadeIn ? 1 : EmptyContainer, ContainerFadeTime);

    /// <summary>Once there is nothing left to choose, only the face is looked at.</summary>
    private void ClearContainers() =>
        FadeEach(Options.Select(option => option.interactionObject.Parent!), 0, ContainerFadeTime);

    private void TimelineJump(Answer answer) =>
        Run(async () =>
        {
            audioManagerInstance.PlaySfxAudios(answer.IsCorrect);
            // The short delay lets CorrectData or WrongData, called right after this method, do
            // their work before the timeline jumps.
            await WaitForSecondAsync(JumpDelay);
            JumpToSpecificTime(
                answer.IsCorrect ? answer.Data.interactionTimeOnTimeline : answer.Data.overrideQuestionTimeOnTimeline
            );
        });

    private void CorrectData(Answer answer)
    {
        // Two pieces are judged as one answer, so the first of them is entered as already given
        // before CountCorrectAnswer deals with this one.
        correctAnsGivenForCurrentChallenge = Pair - 1;
        Celebrate();
        CountCorrectAnswer(answer);
        FadeWrongOptions(tempIsCorrect);
        ClearContainers();
        RecordAnswer(answer);
    }

    private void WrongData(Answer answer)
    {
        ScoreWrongDrop(answer);
        // Keeps the pieces from being touched until the mistake has been explained.
        ManageOptionColliderActivation(false);
        TakeOffIfWrong(ref currEyes, Pieces.correctEyesOption[0]);
        TakeOffIfWrong(ref currMouth, Pieces.correctMouthOption[0]);
    }

    /// <summary>The eyes and the mouths of one challenge, each with the right one first.</summary>
    public sealed record CorrectAnsSeq(List<SceneObject> correctEyesOption, List<SceneObject> correctMouthOption)
    {
        /// <summary>By option, its home.</summary>
        public Vector2[] initialPos = [];
    }
}
