/*
 * Gives a letter block two kinds of tap. During the intro a tap plays the block's clip, celebrates
 * and reports to the controller through CorrectIntroAnswer. After it, the same tap is submitted as
 * an answer, provided that TakesTap allows it.
 */
namespace Tembra.Games.Guided.Game353;

/// <summary>An option, or a picture of the intro, which says its sound once when it is tapped.</summary>
public sealed class GP_Game_353InteractionManager : GameOption<GP_Game_353ChallengeController>
{
    private const float Heard = 0.5f;

    public AudioClip? letterClip;

    public override void Tap()
    {
        StaticGameValues.StampTouch();
        if (!Game.isIntro)
        {
            if (TakesTap)
                SubmitTap();
            return;
        }

        var collider = Owner.Require<Collider>();
        if (!StaticGameValues.CanClickGameOptions || !collider.Enabled)
            return;

        // Switched off before the effects start, so that a second tap ends at the check above and
        // the block is not reported twice.
        collider.Enabled = false;
        if (effectManagerInstance.isMouseOverEffect)
            Game.OptionEnlargeAndFade(Owner, effectManagerInstance.fadeSpeed, Heard);
        Game.PlayRandomCelebrationParticel(Owner);
        Game.CorrectIntroAnswer();
        // The other voice is stopped first, so that it does not talk over the letter's sound.
        audioManagerInstance.altCharacterAudioSource?.Stop();
        audioManagerInstance.PlayAudioClipForLipSync(letterClip);
    }
}
