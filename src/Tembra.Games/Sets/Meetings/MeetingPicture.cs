/*
 * Sends each tap by the controller's isIntro. During the intro, Introduce takes it and counts it
 * through CorrectIntroAnswer; afterwards it goes to SubmitTap as an answer, if TakesTap allows.
 */
namespace Tembra.Games.Sets.Meetings;

/// <summary>
/// During the intro a picture takes one tap, for which it swells, says what it is and dims. Later it answers.
/// </summary>
public abstract class MeetingPicture : GameOption<MeetingController>
{
    private const float Growth = 1.1f;
    private const float Dimmed = 0.5f;
    private const double SwollenTime = 0.8;

    public AudioClip? letterClip;

    public override void Tap()
    {
        if (!Game.isIntro)
        {
            if (TakesTap)
                SubmitTap();
        }
        else if (StaticGameValues.CanClickGameOptions && Owner.Require<Collider>().Enabled)
            Introduce();
    }

    private void Introduce()
    {
        if (effectManagerInstance.isMouseOverEffect)
            StartRoutine(OptionEnlargeAndFade);
        // Tap checks this collider, so once it is off a second tap cannot lower introSpriteCount
        // again.
        Owner.Require<Collider>().Enabled = false;
        Game.PlayRandomCelebrationParticel(Owner);
        Game.CorrectIntroAnswer();
        audioManagerInstance.altCharacterAudioSource?.Stop();
        audioManagerInstance.PlayAudioClipForLipSync(letterClip);
    }

    private async Task OptionEnlargeAndFade()
    {
        // Taken before the growth, to return to: a scale of 1 swells to 1.1 and shrinks back while
        // the picture dims.
        var size = Owner.Scale;
        Owner.Scale = size * Growth;
        await Delay(SwollenTime);
        Game.Fade(Owner, Dimmed);
        await Owner.ScaleTo(size, effectManagerInstance.fadeSpeed);
    }
}
