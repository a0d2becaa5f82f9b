namespace Tembra.Games.Guided.Game184;

/// <summary>A fish, whose second child is its body. It cannot be tapped while that is dimmed.</summary>
public sealed class FishInteraction : InteractionManager
{
    protected override bool TakesTap => base.TakesTap && Owner.Part(OptionPart.Holder).Picture().Alpha >= 1;
}
