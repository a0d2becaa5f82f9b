namespace Tembra.Games.Assessment.Game037;

/// <summary>
/// The options are plain pictures until their opportunity comes. The one that is tapped shows its mark.
/// </summary>
public sealed class EE_Game_037ChallengeController : CheckUpController
{
    public override PlayRules PlayRules { get; } = PlayRules.Plain with { TimesOut = false };

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        option.EquipAtRunTime();
        base.SetUpOption(option, index);
    }

    protected override void OnAnswer(Answer answer) => ShowMark(answer.Option);
}
