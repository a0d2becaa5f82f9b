using Tembra.Games.Guided.Framed;

namespace Tembra.Games.Guided.Game578;

/// <summary>Options without backgrounds, of which the timeline names the one that is to rock.</summary>
public sealed class Override_GP_Game_578_ChallengeController : ObjectGivenController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Given with
        {
            DemoOption = 2,
            Mouths = Mouths.BySignal,
            Cheer = Cheer.Sound | Cheer.Reward,
            ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge,
        };

    protected override Sprite? RightFrame => null;

    public void InfiniteWiggleObject(SceneObject obj) => Wiggles.Rock(obj);

    public void StopInfinteWiggle() => Wiggles.StopAll();

    protected override void Demonstrate(int option)
    {
        if (effectManagerInstance.isMouseOverEffect)
            StartRoutine(() => VisualEffetManager.MouseOverEffect(OptionObject(option)));
        base.Demonstrate(option);
    }

    protected override void Conceal(OptionDataContainer option) => Blank(option.interactionObject.Picture());

    protected override SceneObject ShownChild(OptionDataContainer option) => option.interactionObject;
}
