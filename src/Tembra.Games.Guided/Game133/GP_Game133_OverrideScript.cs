namespace Tembra.Games.Guided.Game133;

/// <summary>A tap game that is never given up, and whose timeline makes single things vanish and come back.</summary>
public sealed class GP_Game133_OverrideScript : ChallengeController
{
    private const double VanishTime = 0.5;

    public override PlayRules PlayRules => PlayRules.Forgiving;

    public void FadeSingleOption(SceneObject thing) =>
        Run(async () =>
        {
            Fade(thing.Figure(), 0, VanishTime);
            await WaitForSecondAsync(VanishTime);
            thing.Active = false;
        });

    public void FadeInSingleOption(SceneObject thing) => Fade(thing.Figure(), 1);

    protected override void FadeWrongAnswer(Answer answer)
    {
        if (ChallengeId != 1)
            base.FadeWrongAnswer(answer);
    }
}
