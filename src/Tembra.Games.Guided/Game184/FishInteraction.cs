namespace Tembra.Games.Guided.Game184;

/// <summary>A fish. It cannot be tapped while its body is dimmed.</summary>
public sealed class FishInteraction : InteractionManager
{
    protected override bool TakesTap => base.TakesTap && Owner.Part(OptionPart.Holder).Picture().Alpha >= 1;
}
