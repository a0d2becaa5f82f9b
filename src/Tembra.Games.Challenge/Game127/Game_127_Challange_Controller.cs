using Tembra.Games.Challenge.Game005;

namespace Tembra.Games.Challenge.Game127;

/// <summary>As game 5, with a third answer card that the timeline can take away.</summary>
public sealed class Game_127_Challange_Controller : Game_005_OverrideScript
{
    private const double CardFadeTime = 1;

    public required SceneObject[] thirdAnswerCardObj;
    public required SceneObject thirdAnswerSpriteObj;

    public void FadeOutThirdAnswerCard()
    {
        thirdAnswerSpriteObj.Picture().Enabled = false;
        FadeEach(thirdAnswerCardObj, 0, CardFadeTime);
    }
}
