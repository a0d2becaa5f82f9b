/*
 * Runs rounds in which a tap on any option sends a trail to the right one and breaks its ice.
 * OnAnswer stops the floating, picks the target and starts the flight, which OnUpdate carries on
 * frame by frame; AfterTapScored shows the trail and blasts the ice. EECorrectAnswerFinished then
 * puts the ice, the scales and the trail back. CorrectAnsPos, IsMoving and step are the state
 * these methods share, and CorrectAnsPos must be set before the flag goes false.
 */
using Tembra.Art.Children;

namespace Tembra.Games.Assessment.Game011;

/// <summary>
/// The options float in ice. Whichever is tapped, a trail of light flies to the one that was asked for and sets it
/// free. An option has ice, a picture and the glitter of the hit.
/// </summary>
public sealed class EE_Game_011_Refresh_ChallengeController : CheckUpController
{
    public const string Ice = "Ice";
    public const string Picture = "Picture";
    public const string Glitter = "Glitter";

    /// <summary>
    /// Longer than the default flight of 1.5 seconds, so the ice bursts after the trail has
    /// arrived. A longer flight needs a longer delay.
    /// </summary>
    private const double BlastDelay = 1.8;
    private const double MeltTime = 1.5;
    private const double ShowTime = 0.1;
    private const double DimTime = 0.2;

    public required TrailRenderer TrailObject;
    public required FloatAnimation[] optionObjects;
    public required AudioClip iceCrack;
    public required AudioClip iceBlast;
    public required AudioClip trailHitClip;

    /// <summary>Seconds of the trail's flight.</summary>
    public float time = 1.5f;

    /// <summary>The options may float on after a pause, since there is no answer yet.</summary>
    public bool shouldstartfloat = true;

    /// <summary>The right option of the last answer.</summary>
    private SceneObject? CorrectAnsPos;
    /// <summary>
    /// Scales in the order of Options, taken each time the options are shown. Restoring pairs them
    /// by position, so that order must hold until the opportunity closes.
    /// </summary>
    private Vector2[] initialObjScale = [];

    /// <summary>False from the answer until the opportunity closes, while the trail is out.</summary>
    private bool IsMoving = true;
    private float step;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { TimesOut = false };

    public void Crack(SceneObject option)
    {
        IceOf(option).Require<Animator>().SetTrigger("Ice_Crack");
        audioManagerInstance.PlayAudioClip(iceCrack);
    }

    public void GoAwayOption() => FadeIceAndPicture(Options.Where(option => !option.IsCorrect), 0.5f, 0.4f, DimTime);

    public void resetOption() => FadeIceAndPicture(Options, 1, 1, ShowTime);

    public override void UpdateInteractionOptionData()
    {
        // The colliders stay off from here until OnQuestionAsked turns them on.
        base.UpdateInteractionOptionData();
        ManageOptionColliderActivation(false);
    }

    protected override void OnQuestionAsked(int challenge)
    {
        // Puts out the glitter of the previous answer; before the first answer there is no such
        // option and nothing happens.
        CorrectAnsPos?.Child(Glitter)?.Active = false;
        ManageOptionColliderActivation(true);
    }

    /// <summary>The avatar watches the trail, and cheers only at the ending.</summary>
    public override void Celebrate()
    {
        if (IsMoving)
            base.Celebrate();
    }

    public override void EECorrectAnswerFinished()
    {
        (IsMoving, TrailObject.Owner.Active) = (true, false);
        IceOf(CorrectAnsPos!).Require<Animator>().SetTrigger("Ice_Ideal");
        foreach (var (option, scale) in Options.Zip(initialObjScale))
            option.interactionObject.Scale = scale;
        base.EECorrectAnswerFinished();
    }

    protected override SpriteRenderer? PictureOf(OptionDataContainer option) =>
        option.interactionObject.Part(Picture).Picture();

    protected override void OnChallengeStarting(int challenge)
    {
        SetFloating(true);
        (TrailObject.Owner.LocalPosition, TrailObject.Lifetime) = (Vector2.Zero, time);
    }

    protected override void OnOptionsShown(int challenge)
    {
        initialObjScale = [.. Options.Select(option => option.interactionObject.Scale)];
        resetOption();
    }

    protected override void OnUpdate()
    {
        if (!IsMoving && step < time)
        {
            // Each step starts from where the trail is now, not from where it set out, so it
            // speeds up. At step 0 it stays put, and at 0.75 of 1.5 seconds it covers half of the
            // remaining way in one frame.
            TrailObject.Owner.Position = Vector2.Lerp(TrailObject.Owner.Position, CorrectAnsPos!.Position, step / time);
            step += Clock.Delta;
        }
        base.OnUpdate();
    }

    protected override void OnAnswer(Answer answer)
    {
        SetFloating(false);
        timeLineControllerInstance.Pause();
        ShowSideAvatar();
        PlayAvatarAnimation(ChildMoves.LookUp);
        // The target is the right option, whichever was tapped. Last throws if the round has no
        // right option.
        CorrectAnsPos = Options.Last(option => option.IsCorrect).interactionObject;
        Crack(CorrectAnsPos);
        (IsMoving, step) = (false, 0);
    }

    protected override async Task AfterTapScored(Answer answer)
    {
        var ice = IceOf(CorrectAnsPos!);
        TrailObject.Owner.Active = CorrectAnsPos!.Part(Glitter).Active = true;
        audioManagerInstance.PlayAudioClip(trailHitClip);
        await WaitForSecondAsync(BlastDelay);
        ice.Require<Animator>().SetTrigger("Ice_Blast");
        audioManagerInstance.PlayAudioClip(iceBlast);
        // The melting is not awaited, so this method ends while the ice is still fading.
        Fade(ice, 0, MeltTime);
    }

    private static SceneObject IceOf(SceneObject option) => option.Part(Ice);

    private void SetFloating(bool floats)
    {
        // FloatAnimation reads this flag when the stop sign is lifted, so options that an answer
        // has halted do not start to bob again.
        shouldstartfloat = floats;
        foreach (var floater in optionObjects)
            if (floats)
                floater.StartFloatAnim();
            else
                floater.StopFloatAnim();
    }

    private void FadeIceAndPicture(IEnumerable<OptionDataContainer> options, float ice, float picture, double seconds)
    {
        foreach (var option in options)
        {
            Fade(IceOf(option.interactionObject), ice, seconds);
            Fade(PictureOf(option), picture, seconds);
        }
    }
}
