/*
 * Declares an empty static class, with no state and no behaviour.
 */
namespace Tembra.Engine.Audio
{
    internal static class Reserved;
}
