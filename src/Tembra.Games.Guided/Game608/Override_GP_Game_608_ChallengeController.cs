using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game608;

/// <summary>Options whose frames never change, round a big picture that a skip dims.</summary>
public sealed class Override_GP_Game_608_ChallengeController : HandLedController
{
    public required SceneObject BigObj;

    public override PlayRules PlayRules => PlayRules.HandLedOnce;

    protected override int? RevealStopsAt => null;

    protected override void OnOptionsShown(int challenge) => BigObj.Picture().Color = Color.White;

    protected override void OnAnswerSeen(int challenge) => Fade(BigObj, effectManagerInstance.fadeValue);
}
