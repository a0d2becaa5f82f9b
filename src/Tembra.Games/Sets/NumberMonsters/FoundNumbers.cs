namespace Tembra.Games.Sets.NumberMonsters;

/// <summary>The farewell of two monsters that have held up numbers on balloons.</summary>
public static class FoundNumbers
{
    /// <summary>They hold up those that the child has found, and the greatest flies above the others.</summary>
    /// <param name="apart">How far each monster is from the middle.</param>
    /// <param name="reach">How far its hands are from its own middle.</param>
    /// <param name="hands">How high up they are.</param>
    public static void HoldsFoundNumbers(this Stage stage, float apart, float reach, float hands)
    {
        const float Size = 3;
        Sprite[] found = [.. stage.Found()];
        stage.Reunites(found[..2], hands, step: 2 * reach, Size, middle: -apart);
        stage.Reunites(found[2..4], hands, step: 2 * reach, Size, middle: apart);
        stage.Reunites(found[4..], hands + Size, size: Size);
    }
}
