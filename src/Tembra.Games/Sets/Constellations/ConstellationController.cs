namespace Tembra.Games.Sets.Constellations;

/// <summary>
/// The child moves stars between a pouch and the sky, one at a time, and the check button counts those in the sky.
/// </summary>
public abstract class ConstellationController : ChallengeController
{
    private const double Beat = 0.5;
    private const float Unusable = 0.3f;
    private const double PictureTime = 2;

    public required StarField stars;

    /// <summary>By challenge.</summary>
    public required int[] noOfStarsToDragEachOpp;

    public int activeStarCountInTheSky;

    public SwitchedButton checkMark => stars.checkMark;

    public override bool HasAllCorrectAnswers => true;

    protected int minusChallengeID => ChallengeId - 1;

    /// <summary>The challenge's star places, in the order in which they fill.</summary>
    protected abstract SceneObject[] Places { get; }

    /// <summary>A star from the pouch must be let go above this height.</summary>
    protected abstract float Horizon { get; }

    protected abstract int StarsWanted { get; }

    protected int maximumNoOfStars => Places.Length;
    protected bool IsSkyFull => activeStarCountInTheSky == maximumNoOfStars;

    private SceneObject starObjTODtag => stars.starObjTODtag;

    /// <summary>Puts a star from the pouch or the sky in the child's hand, if there is one to be had.</summary>
    public SceneObject? TakeStar(bool fromPouch, Vector2 at)
    {
        if (starObjTODtag.Active || (fromPouch ? IsSkyFull : activeStarCountInTheSky == 0))
            return null;
        if (!fromPouch)
            Places[activeStarCountInTheSky - 1].Active = false;
        audioManagerInstance.PlayAudioClip(stars.starPickUpAndDropClip);
        (starObjTODtag.Position, starObjTODtag.Active) = (at, true);
        starObjTODtag.Picture().Sprite = Chance.Pick(stars.colouredStarList);
        effectManagerInstance.GetTransformValueOfOption(starObjTODtag);
        return starObjTODtag;
    }

    /// <summary>Takes the dragged star off the stage, and shows as many in the sky as are counted there.</summary>
    public void PutStarAway()
    {
        starObjTODtag.Active = false;
        effectManagerInstance.SetInitialTransformValueOfOption(starObjTODtag);
        SetSky(activeStarCountInTheSky);
    }

    public void CheckPouchObjectInteraction()
    {
        if (starObjTODtag.Position.Y <= Horizon)
        {
            LandStar();
            return;
        }
        FlyStarTo(Places[activeStarCountInTheSky++]);
        OnCountChanged();
    }

    public void CheckSkyObjectInteraction()
    {
        activeStarCountInTheSky--;
        OnCountChanged();
        FlyStarTo(stars.pouchObj);
    }

    public void OnCheckButtonClick()
    {
        if (!StaticGameValues.CanClickGameOptions || starObjTODtag.Active)
            return;
        SetVariablesBeforeAnswerCheck();
        SetCheckMark(usable: false);
        var answer = TapAnswer(0, activeStarCountInTheSky == StarsWanted);
        OnAnswer(answer);
        audioManagerInstance.PlaySfxAudios(answer.IsCorrect);
        JumpToSpecificTime((answer.IsCorrect ? stars.rightTime : stars.wrongTime)[minusChallengeID]);
        RecordAnswer(answer);
        (challengeCompleted, wrongSelectedOnce) = (answer.IsCorrect, wrongSelectedOnce || !answer.IsCorrect);
        CountSuccess();
        if (answer.IsCorrect)
            Celebrate();
    }

    public void FadeInConstellationImage()
    {
        var picture = stars.constellationImageList[minusChallengeID].Unseen();
        picture.Active = true;
        Fade(picture, 0.7f, PictureTime);
        After(Beat, ScaleConst);
    }

    /// <summary>Stars come or go one by one, until as many shine as are asked for.</summary>
    protected override async Task ShowAnswer()
    {
        while (activeStarCountInTheSky != StarsWanted)
        {
            SetSky(activeStarCountInTheSky + Math.Sign(StarsWanted - activeStarCountInTheSky));
            audioManagerInstance.PlayAudioClip(stars.starPickUpAndDropClip);
            await WaitForSecondAsync(Beat);
        }
    }

    /// <summary>The child has added a star to the sky or taken one from it.</summary>
    protected abstract void OnCountChanged();

    protected void SetCheckMark(bool usable) =>
        (checkMark.interactable, checkMark.Owner.Picture().Alpha) = (usable, usable ? 1 : Unusable);

    protected void SetSky(int count)
    {
        activeStarCountInTheSky = count;
        foreach (var (index, place) in Places.Index())
            place.Active = index < count;
    }

    private void FlyStarTo(SceneObject place) =>
        TransformAnimation.Fly(starObjTODtag, place.Position, withScaling: true, _ => LandStar());

    private void LandStar()
    {
        audioManagerInstance.PlayAudioClip(stars.starPickUpAndDropClip);
        PutStarAway();
        ResetVerablesAfterDragDrop();
    }

    private void ScaleConst() =>
        StartRoutine(() =>
            ScaleObject(stars.constellationImageList[minusChallengeID], scaleUpfraction: 0.2f, PictureTime)
        );

    private async Task ScaleObject(SceneObject objectToScale, float scaleUpfraction, double duration)
    {
        var stay = stars.constillationWaitTime[minusChallengeID];
        await Growth.ScaleObject(objectToScale, duration, objectToScale.Scale.X * (1 + scaleUpfraction));
        await Delay(stay);
        Fade(objectToScale, 0, Beat);
        await Delay(Beat);
        objectToScale.Active = false;
    }
}
