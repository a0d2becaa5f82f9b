namespace Tembra.Games.Challenge.Game374;

/// <summary>Each option sits on a backing, which lights up for a right tap while the city's host celebrates.</summary>
public sealed class Game_374_ChallengeControllerOverride : ChallengeController
{
    public required Sprite highlight;
    public required Sprite normal;
    public required SceneObject Tazlo;

    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries with { Cheer = Cheer.Plain | Cheer.Mark };

    public override void Celebrate()
    {
        base.Celebrate();
        Tazlo.Require<Animator>().SetTrigger("Tazlo_Celebration_1");
    }

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        option.interactionObject.Parent!.Picture().Sprite = normal;
        base.SetUpOption(option, index);
    }

    protected override void OnCorrect(Answer answer) => answer.Object.Parent!.Picture().Sprite = highlight;
}
