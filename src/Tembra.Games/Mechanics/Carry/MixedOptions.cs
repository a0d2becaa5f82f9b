namespace Tembra.Games.Mechanics;

/// <summary>For a game that has tapped options in some rounds and dragged ones in others.</summary>
public static class MixedOptions
{
    /// <summary>Offers a prop to be dragged, also by the keyboard, whatever the game's own kind.</summary>
    public static StagedOption OfferDragged(
        this StagedRound round,
        SceneObject prop,
        Choice choice,
        InteractionManager input
    )
    {
        prop.AsOption(input).Tag = FocusTags.GameOptionsDD;
        return round.Offer(prop, choice, round.Lesson.Right.Contains(choice));
    }
}
