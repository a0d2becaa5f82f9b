using Tembra.Games.Guided.Framed;

namespace Tembra.Games.Guided.Game608;

/// <summary>Options whose frames never change, round a big picture that a skip dims.</summary>
public sealed class Override_GP_Game_608_ChallengeController : FrameSwitchController
{
    public required SceneObject BigObj;

    protected override int? RevealStopsAt => null;

    protected override void OnOptionsShown(int challenge) => BigObj.Picture().Color = Color.White;

    protected override void OnSkip(int challenge) => Fade(BigObj, effectManagerInstance.fadeValue);
}
