/*
 * Adds tools and working materials to Pictures, including a doctor's stethoscope.
 */
namespace Tembra.Art.Things;

public static partial class Pictures
{
    /// <summary>
    /// Hacha is feminine and takes "el" before its stressed a, the h being silent: el hacha, las
    /// hachas.
    /// </summary>
    public static readonly Thing Ax = new(Topic.Tools, "ax", "el hacha");
    public static readonly Thing Brick = new(Topic.Tools, "brick", "el ladrillo");
    public static readonly Thing Hammer = new(Topic.Tools, "hammer", "el martillo");
    public static readonly Thing Hook = new(Topic.Tools, "hook", "el gancho");
    public static readonly Thing Knot = new(Topic.Tools, "knot", "el nudo");
    public static readonly Thing Ladder = new(Topic.Tools, "ladder", "la escalera");
    public static readonly Thing Nail = new(Topic.Tools, "nail", "el clavo");
    public static readonly Thing Needle = new(Topic.Tools, "needle", "la aguja");
    public static readonly Thing Net = new(Topic.Tools, "net", "la red");
    public static readonly Thing Saw = new(Topic.Tools, "saw", "el serrucho");
    public static readonly Thing Screwdriver = new(Topic.Tools, "screwdriver", "el destornillador");
    public static readonly Thing Shovel = new(Topic.Tools, "shovel", "la pala");
    public static readonly Thing Stethoscope = new(Topic.Tools, "stethoscope", "el estetoscopio");
    /// <summary>
    /// A mass noun in English, hence "some", but a singular in Spanish, el hilo.
    /// </summary>
    public static readonly Thing Thread = new(Topic.Tools, "some thread", "el hilo");
    public static readonly Thing Toolbox = new(Topic.Tools, "toolbox", "la caja de herramientas");
    public static readonly Thing WateringCan = new(Topic.Tools, "watering can", "la regadera");
    /// <summary>
    /// Llave alone would also mean a key, so the Spanish name needs "de tuercas" to point to the
    /// tool.
    /// </summary>
    public static readonly Thing Wrench = new(Topic.Tools, "wrench", "la llave de tuercas");
}
