namespace Tembra.Games.Assessment.Game027;

/// <summary>The tapped option gets a frame.</summary>
public sealed class EE_Game_027_OverrideScript : CheckUpController
{
    protected override void OnAnswer(Answer answer) => ShowMark(answer.Option);
}
