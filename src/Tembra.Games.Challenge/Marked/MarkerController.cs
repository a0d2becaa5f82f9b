namespace Tembra.Games.Challenge.Marked;

/// <summary>A tap game whose right answer shows its marker. Wrong answers fail a challenge, but never end it.</summary>
public abstract class MarkerController : ChallengeController
{
    public override PlayRules PlayRules => PlayRules.Marked;

    protected static SceneObject MarkerOf(OptionDataContainer option) => option.interactionObject.Children[0];

    protected override void OnCorrect(Answer answer) => MarkerOf(answer.Option).Active = true;

    protected void HideMarkers(Func<OptionDataContainer, bool> which)
    {
        foreach (var option in Options.Where(which))
            MarkerOf(option).Active = false;
    }

    /// <summary>For a game whose markers go before their options do, or in their place.</summary>
    protected void ClearCorrectMarkers()
    {
        if (effectManagerInstance.shouldCorrectOptionsFadesBeforeChallengeEnds)
            HideMarkers(option => option.IsCorrect);
    }
}
