namespace Tembra.Games.Challenge.Sets.Constellations;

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

    /// <summary>Where in the sky the dragged star belongs.</summary>
    private SceneObject? placeOfStar;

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
    private bool IsInSky => starObjTODtag.Position.Y > Horizon;

    /// <summary>
    /// Puts a star from the pouch in the child's hand, or the nearest one from the sky, if there is one to be had.
    /// </summary>
    public SceneObject? TakeStar(bool fromPouch, Vector2 at)
    {
        if (starObjTODtag.Active || (fromPouch ? IsSkyFull : activeStarCountInTheSky == 0))
            return null;
        placeOfStar = fromPouch ? null : Nearest(at, isTaken: true);
        placeOfStar?.Active = false;
        audioManagerInstance.PlayAudioClip(stars.starPickUpAndDropClip);
        (starObjTODtag.Position, starObjTODtag.Active) = (at, true);
        starObjTODtag.Picture().Sprite = Chance.Pick(stars.colouredStarList);
        effectManagerInstance.GetTransformValueOfOption(starObjTODtag);
        return starObjTODtag;
    }

    /// <summary>Takes the dragged star off the stage. What belongs in the sky shines in its place there.</summary>
    public void PutStarAway()
    {
        starObjTODtag.Active = false;
        effectManagerInstance.SetInitialTransformValueOfOption(starObjTODtag);
        placeOfStar?.Active = true;
        placeOfStar = null;
    }

    public void CheckPouchObjectInteraction()
    {
        if (IsInSky)
            HangStar(activeStarCountInTheSky + 1);
        else
            LandStar();
    }

    /// <summary>A star that is let go in the sky only hangs in another place.</summary>
    public void CheckSkyObjectInteraction()
    {
        if (IsInSky)
        {
            HangStar(activeStarCountInTheSky);
            return;
        }
        placeOfStar = null;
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
        if (answer.IsCorrect)
            FillFromFirst();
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
        FillFromFirst();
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

    private SceneObject Nearest(Vector2 point, bool isTaken) =>
        Places.Where(place => place.Active == isTaken).MinBy(place => Vector2.DistanceSquared(place.Position, point))!;

    /// <summary>
    /// The child may hang stars where she likes. The answer counts and joins those of the first places, so they take over.
    /// </summary>
    private void FillFromFirst()
    {
        Vector2[] shining = [.. Places.Where(place => place.Active).Select(place => place.Position)];
        Vector2[] free = [.. Places.Where(place => !place.Active).Select(place => place.Position)];
        foreach (var (place, position) in Places.Zip([.. shining, .. free]))
            place.Position = position;
        SetSky(shining.Length);
    }

    /// <summary>It goes to the free place nearest to where it was let go.</summary>
    private void HangStar(int count)
    {
        placeOfStar = Nearest(starObjTODtag.Position, isTaken: false);
        activeStarCountInTheSky = count;
        OnCountChanged();
        FlyStarTo(placeOfStar);
    }

    private void FlyStarTo(SceneObject place) =>
        TransformAnimation.Fly(starObjTODtag, place.Position, withScaling: true, _ => LandStar());

    private void LandStar()
    {
        audioManagerInstance.PlayAudioClip(stars.starPickUpAndDropClip);
        PutStarAway();
        AcceptOptionInput();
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
