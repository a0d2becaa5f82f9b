using Tembra.Games.Guided.Framed;

namespace Tembra.Games.Guided.Game508;

/// <summary>One option starts to rock by itself once the question of challenge 2 has been asked.</summary>
public sealed class Override_GP_Game_508_ChallengeController : RockingOptionController
{
    public required int continuouslyOptionRotationId;

    /// <summary>The frame of a right answer, and then that of each challenge.</summary>
    public required Sprite[] frameSprite;

    protected override Sprite RightFrame => frameSprite[0];

    public void RotateOptionContinuously() => Wiggles.Rock(OptionObject(continuouslyOptionRotationId));

    public void ChangeBorderFrame() => SwitchFrames(frameSprite[ChallengeId]);

    public void FadeOutCorrectOption() => FadeEverySprite(CorrectOptions, 0, OptionFadeTime);

    public override void FadeInAllOptions()
    {
        ChangeBorderFrame();
        base.FadeInAllOptions();
    }

    protected override void OpenChallenge(int challenge)
    {
        if (challenge == HintedChallenge)
            RotateOptionContinuously();
        base.OpenChallenge(challenge);
    }
}
