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

    /// <summary>It was tapped while the story was told, and says what it is as soon as it can be heard.</summary>
    private bool isEarly;

    public override void Tap()
    {
        StaticGameValues.StampTouch();
        if (!Game.isIntro)
        {
            if (TakesTap)
                SubmitTap();
        }
        else if (!Owner.Require<Collider>().Enabled)
            return;
        else if (StaticGameValues.CanClickGameOptions)
            Introduce();
        else
            isEarly = true;
    }

    protected override void OnUpdate()
    {
        if (
            isEarly
            && Game.StandsOpen
            && StaticGameValues.CanClickGameOptions
            && AudioMixer.Current.Latest(clip => clip.Leads) is null
        )
            Introduce();
    }

    private void Introduce()
    {
        isEarly = false;
        if (effectManagerInstance.isMouseOverEffect)
            StartRoutine(OptionEnlargeAndFade);
        Owner.Require<Collider>().Enabled = false;
        Game.PlayRandomCelebrationParticel(Owner);
        Game.CorrectIntroAnswer();
        audioManagerInstance.altCharacterAudioSource?.Stop();
        audioManagerInstance.PlayAudioClipForLipSync(letterClip);
    }

    private async Task OptionEnlargeAndFade()
    {
        var size = Owner.Scale;
        Owner.Scale = size * Growth;
        await Delay(SwollenTime);
        Game.Fade(Owner, Dimmed);
        await Owner.ScaleTo(size, effectManagerInstance.fadeSpeed);
    }
}
