namespace Tembra.Games.Guided.Game497;

public sealed class GP_Game_497_ChallangeController : GuidedController
{
    public override PlayRules PlayRules => PlayRules.Growing;

    protected override void OnAnswer(Answer answer) => Wiggles.StopAll();
}
