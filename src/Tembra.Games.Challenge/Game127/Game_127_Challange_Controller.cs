using Tembra.Games.Challenge.Sets.CheeringHosts;

namespace Tembra.Games.Challenge.Game127;

/// <summary>The host cheers beside a third answer card that the timeline can take away.</summary>
public sealed class Game_127_Challange_Controller : HostCheersController
{
    private const double CardFadeTime = 1;

    public required SceneObject[] thirdAnswerCardObj;
    public required SceneObject thirdAnswerSpriteObj;

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    public void FadeOutThirdAnswerCard()
    {
        thirdAnswerSpriteObj.Picture().Enabled = false;
        FadeEach(thirdAnswerCardObj, 0, CardFadeTime);
    }
}
