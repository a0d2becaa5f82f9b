namespace Tembra.Art.Things;

/// <summary>The part of the catalogue that a thing is filed under.</summary>
public enum Topic
{
    Animals,
    Body,
    Clothes,
    Feelings,
    Food,
    Household,
    Music,
    Nature,
    People,
    Places,
    School,
    Shapes,
    Stories,
    Tools,
    Toys,
    Vehicles,
    Weather,
}
