namespace Tembra.Games.Challenge.Sets.Popping;

/// <summary>The popping games of the lunar workshop, in which a single right answer also grows.</summary>
public abstract class LunarPoppingController : PoppingController
{
    private const double GrowTime = 0.5;
    private const float Grown = 1.2f;

    public required SceneObject plimbo;

    protected override void CheerHost() => plimbo.Require<Animator>().SetTrigger("DP_Celebration_1");

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        base.SetUpOption(option, index);
        option.interactionObject.Scale = Vector2.One;
    }

    protected override void OnCorrect(Answer answer)
    {
        if (!FindsThemAll)
            StartRoutine(() => Growth.ScaleObject(answer.Object, GrowTime, Grown));
    }
}
